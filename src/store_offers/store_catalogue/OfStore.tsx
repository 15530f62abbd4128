import { useEffect, type ReactNode } from 'react'
import { useIsFocused } from '@react-navigation/native'
import { catalogueNavigation } from './navigation'
import { useCatalogue } from './state/KelmStore'

/** A screen on the chosen store. Who comes back to it after choosing another place goes on to the stores there. */
export function OfStore({ children }: { children: ReactNode }) {
  const hasStore = useCatalogue(({ selectedStore }) => Boolean(selectedStore))
  const isInFront = useIsFocused()
  useEffect(() => {
    if (isInFront && !hasStore) catalogueNavigation.navigate('HomeProxyScreen')
  }, [isInFront, hasStore])
  return hasStore ? children : null
}
