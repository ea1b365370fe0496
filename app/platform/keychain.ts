import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'

type Credentials = { username: string; password: string }

/** Each call rejects when the phone's keychain fails. */
export const keychain = {
  set: (username: string, password: string, service: string) =>
    setItemAsync(service, JSON.stringify({ username, password })),
  /** Without a service it gives the unnamed entry. */
  get: async (service = 'unnamed'): Promise<Credentials | false> => {
    const entry = await getItemAsync(service)
    return entry !== null && JSON.parse(entry)
  },
  remove: (service: string) => deleteItemAsync(service),
}
