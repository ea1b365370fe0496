/** Looks again and again until the test holds. */
export async function waitFor(
  test: () => boolean | Promise<boolean>,
  { interval = 20 }: { interval?: number } = {},
) {
  while ((await test()) !== true) await pause(interval)
}

export const pause = (milliseconds: number) =>
  new Promise((resolve) => setTimeout(resolve, milliseconds))
