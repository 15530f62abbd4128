import { useRoute } from '@react-navigation/native'
import { useAccount } from './AccountContext'

/** The last part of the address for the screen's request, given by the screen before or by a link. */
export function useHref() {
  const { href } = useAccount()
  const { params } = useRoute() as { params?: { href?: string } }
  return params?.href ?? href
}
