import { useEffect, type ReactNode } from 'react'
import { useIsFocused } from '@react-navigation/native'
import { useCatalogue, useKelmStore } from './state/KelmStore'

/** A screen that needs a chosen store. Choosing another place clears it, which leads to the list of stores. */
export function OfStore({ children }: { children: ReactNode }) {
  const { navigation } = useKelmStore()
  const hasStore = useCatalogue(({ selectedStore }) => Boolean(selectedStore))
  const isInFront = useIsFocused()
  useEffect(() => {
    if (isInFront && !hasStore) navigation.navigate('HomeProxyScreen')
  }, [navigation, isInFront, hasStore])
  return hasStore ? children : null
}
