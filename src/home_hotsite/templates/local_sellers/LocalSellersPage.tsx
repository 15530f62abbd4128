import { useState } from 'react'
import { TextInput, View, type TextStyle, type ViewStyle } from 'react-native'
import { brandFont, LoadingSpinner, Text } from '../../../brand_views'
import { SelectionListItem } from '../../../content_blocks'
import { BFFServiceV3, type DirectoryEntry } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import type { ScreenProperties } from '../../../core/config'
import { useOpener } from '../../../core/links'
import { useLoad } from '../../../core/loading'
import { LongList, Spacing, Title } from '../../../design_kit'
import { placeOf, withName, type Place } from './place'

/** The shops of a city that sell through the app. */
export function LocalSellersPage({ deepLink }: Pick<ScreenProperties, 'deepLink'>) {
  const [place] = useState(() => placeOf(deepLink?.queryParams))
  const { state } = useLoad('sellers', () => loadSellers(place))
  const [text, setText] = useState('')
  const open = useOpener()

  if (state.status === 'loading') return <LoadingSpinner />
  const sellers = state.status === 'ready' ? state.data : []
  const shown = withName(sellers, text)
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      {place && <Heading {...place} />}
      {sellers.length > 5 && <SearchField value={text} onChangeText={setText} />}
      {shown.length ? (
        <LongList
          data={shown}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <SelectionListItem
              image={item.image}
              title={item.name}
              height={100}
              paddingHorizontal={12}
              onPress={() => item.link && open({ deeplink: item.link })}
            />
          )}
        />
      ) : (
        <View style={emptyBox}>
          <Text style={{ fontSize: BrandManager.font.size.md, color: BrandManager.colors.darkGray }}>
            nenhum resultado encontrado
          </Text>
        </View>
      )}
    </View>
  )
}

const loadSellers = async (place: Place | null): Promise<DirectoryEntry[]> => {
  if (!place) return []
  const { state, city, category } = place
  const service = new BFFServiceV3('hotsite')
  const sellers = await service.fetchLocalSellers(state.id, city.id, category.id)
  return Array.isArray(sellers) ? sellers.filter((seller) => seller?.name) : []
}

const Heading = ({ state, city, category }: Place) => (
  <Spacing margin="xs">
    <Title size="sm">
      {`Lojas na categoria ${category.name ?? ''} em ${city.name ?? ''} - ${state.id ?? ''}`}
    </Title>
  </Spacing>
)

const SearchField = (props: { value: string; onChangeText: (text: string) => void }) => (
  <TextInput
    {...props}
    placeholder="Procure pelo nome da loja"
    placeholderTextColor={BrandManager.colors.gray}
    autoCorrect={false}
    style={[
      brandFont(),
      field,
      { fontSize: BrandManager.font.size.md, borderBottomColor: BrandManager.colors.darkGray },
    ]}
  />
)

const field: TextStyle = {
  height: 44,
  marginHorizontal: 12,
  marginBottom: 8,
  padding: 0,
  borderBottomWidth: 1,
}
const emptyBox: ViewStyle = { margin: 12, padding: 12, backgroundColor: '#f1f1f1' }
