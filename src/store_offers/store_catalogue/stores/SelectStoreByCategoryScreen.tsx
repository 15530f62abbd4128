import { useShellTitle } from '../navigation'

export function SelectStoreByCategoryScreen() {
  useShellTitle()
  return null
}
