import { FadeIn, LoadingSpinner } from '../../../brand_views'
import { useLoad } from '../../../core/loading'
import { useCatalogueParams } from '../navigation'
import { SelectAddressScreen } from '../place/SelectAddressScreen'
import { useCatalogue, useKelmStore } from '../state/KelmStore'
import { SelectStoreScreen } from '../stores/SelectStoreScreen'
import { enterCatalogue } from './enterCatalogue'

/** Where the catalogue begins: with the stores near the customer's place, or with the choice of that place. */
export function HomeProxyScreen() {
  const store = useKelmStore()
  const { deepLink } = useCatalogueParams<'HomeProxyScreen'>()
  const hasPlace = useCatalogue(({ selectedSourceLocation }) => Boolean(selectedSourceLocation))
  const { state } = useLoad('entry', async (signal) => {
    const opensStore = await enterCatalogue(store, deepLink)
    if (opensStore && !signal.aborted) store.navigation.navigate('StoreCatalogScreen')
  })
  if (state.status === 'loading') {
    return (
      <FadeIn visible delay={1000} style={{ flex: 1 }}>
        <LoadingSpinner />
      </FadeIn>
    )
  }
  return hasPlace ? <SelectStoreScreen /> : <SelectAddressScreen />
}
