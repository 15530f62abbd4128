import AsyncStorage from '@react-native-async-storage/async-storage'

/** The device's stored texts. */
export const storage = {
  read: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  write: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  keys: (): Promise<string[]> => AsyncStorage.getAllKeys(),
  readAll: (keys: string[]): Promise<Record<string, string | null>> => AsyncStorage.getMany(keys),
  writeAll: (texts: Record<string, string>): Promise<void> => AsyncStorage.setMany(texts),
  removeAll: (keys: string[]): Promise<void> => AsyncStorage.removeMany(keys),
}
