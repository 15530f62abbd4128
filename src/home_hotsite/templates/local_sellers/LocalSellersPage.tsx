/*
 * Reads a place from the deep link, loads the sellers for its state, city and category, and lists
 * them in a directory that can be searched by name. The place drives both the request and the
 * heading; without one there is no heading and the list is empty. A failed load offers a retry,
 * and touching a seller opens its link if it has one.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { LoadingSpinner, Placeholder } from '../../../brand_views'
import { Directory, namedEntries, SelectionListItem } from '../../../content_blocks'
import { BFFServiceV3, type DirectoryEntry } from '../../../core/api'
import type { ScreenProperties } from '../../../core/config'
import { useOpener } from '../../../core/links'
import { useLoad } from '../../../core/loading'
import { Spacing, Title } from '../../../design_kit'
import { placeOf, type Place } from './place'

/** The shops of a city that sell through the app. */
export function LocalSellersPage({ deepLink }: Pick<ScreenProperties, 'deepLink'>) {
  // Read once, on the first render; a later change of the deep link doesn't alter the place while
  // the page stays mounted.
  const [place] = useState(() => placeOf(deepLink?.queryParams))
  const { state, reload } = useLoad('sellers', () => loadSellers(place))
  const open = useOpener()

  if (state.status === 'loading') return <LoadingSpinner />
  if (state.status === 'failed') return <Placeholder onRetry={reload} />
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      {place && <Heading {...place} />}
      <Directory
        entries={state.data}
        placeholder="Procure pelo nome da loja"
        renderItem={(seller) => (
          <SelectionListItem
            image={seller.image}
            title={seller.name}
            height={100}
            paddingHorizontal={12}
            onPress={() => seller.link && open({ deeplink: seller.link })}
          />
        )}
      />
    </View>
  )
}

const loadSellers = async (place: Place | null): Promise<DirectoryEntry[]> => {
  // A link without a usable place ends as an empty list, not as a failure, and makes no request.
  if (!place) return []
  const { state, city, category } = place
  const service = new BFFServiceV3('hotsite')
  return namedEntries(await service.fetchLocalSellers(state.id, city.id, category.id))
}

/**
 * Shows the state by its id and the other two by name, as in "Lojas na categoria Moda em Recife -
 * PE"; a missing value leaves a blank instead of "undefined".
 */
const Heading = ({ state, city, category }: Place) => (
  <Spacing margin="xs">
    <Title size="sm">
      {`Lojas na categoria ${category.name ?? ''} em ${city.name ?? ''} - ${state.id ?? ''}`}
    </Title>
  </Spacing>
)
