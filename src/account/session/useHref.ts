import { useRoute } from '@react-navigation/native'
import { useAccount } from './AccountContext'

/** What the screen was opened for, from within the account or by a link: the end of its request's address. */
export function useHref() {
  const { href } = useAccount()
  const { params } = useRoute() as { params?: { href?: string } }
  return params?.href ?? href
}
