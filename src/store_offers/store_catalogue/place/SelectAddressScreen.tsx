import { useShellTitle } from '../navigation'

export function SelectAddressScreen() {
  useShellTitle()
  return null
}
