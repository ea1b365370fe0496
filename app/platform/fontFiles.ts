import { loadAsync } from 'expo-font'

export const fontFiles = {
  /** Rejects when a file cannot be read; texts then appear in the system's font. */
  load: loadAsync,
}
