import { useShellTitle } from '../navigation'

export function SelectAddressManualScreen() {
  useShellTitle()
  return null
}
