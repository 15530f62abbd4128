import { useEffect, type ReactNode } from 'react'
import { useIsFocused } from '@react-navigation/native'
import { useCatalogue, useKelmStore } from './state/KelmStore'

/** A screen on the chosen store. Who comes back to it after choosing another place goes on to the stores there. */
export function OfStore({ children }: { children: ReactNode }) {
  const { navigation } = useKelmStore()
  const hasStore = useCatalogue(({ selectedStore }) => Boolean(selectedStore))
  const isInFront = useIsFocused()
  useEffect(() => {
    if (isInFront && !hasStore) navigation.navigate('HomeProxyScreen')
  }, [navigation, isInFront, hasStore])
  return hasStore ? children : null
}
