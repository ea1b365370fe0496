/** For calls whose failure must stop nothing and is no news to the user, whether they throw or reject. */
export function quietly(call: () => unknown) {
  new Promise((resolve) => resolve(call())).catch(() => undefined)
}
