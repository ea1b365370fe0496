/** Opens the browser's own dialog. Gives nothing when the user closes it, and in unit tests. */
export function chooseFile(kind: { accept: string; capture?: string }) {
  return new Promise<File | undefined>((resolve) => {
    if (typeof document === 'undefined') return resolve(undefined)

    const input = Object.assign(document.createElement('input'), { type: 'file', ...kind })
    input.addEventListener('change', () => resolve(input.files?.[0]))
    input.addEventListener('cancel', () => resolve(undefined))
    input.click()
  })
}
