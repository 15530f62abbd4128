import { useShellTitle } from '../navigation'

export function SelectStoreScreen() {
  useShellTitle()
  return null
}
