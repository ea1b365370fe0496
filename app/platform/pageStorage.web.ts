const page = findStorage()
const memory = new Map<string, string>()

/** The browser's storage for texts. Without one they last as long as the page. */
export const pageStorage = {
  get: (key: string) => (page ? page.getItem(key) : (memory.get(key) ?? null)),
  set: (key: string, text: string) => {
    if (page) page.setItem(key, text)
    else memory.set(key, text)
  },
  remove: (key: string) => {
    if (page) page.removeItem(key)
    else memory.delete(key)
  },
  keys: () => (page ? Object.keys(page) : [...memory.keys()]),
}

function findStorage() {
  // Unit tests have no page.
  if (typeof document === 'undefined') return undefined
  try {
    // Where the user has forbidden pages to store anything, some browsers refuse no earlier than here.
    localStorage.getItem('')
    return localStorage
  } catch {
    return undefined
  }
}
