import type { ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { useLoad } from '../../core/loading'
import { Link, Loading, Svg, Tab, Tabs, Text, Touchable, View } from '../../design_kit'
import {
  loadBestSellers,
  loadCategories,
  sortCategories,
  type PartCategory,
} from '../vehicles/compatibleParts'
import type { Vehicle } from '../vehicles/vehicle'
import { GarageTabsProductItem } from './GarageTabsProductItem'

/** The categories with parts for a vehicle, each with what sells best. The last tab leads to the garage page. */
export function CompatibleCategoryTabs({ vehicle, handlePress, onPressGoToGarage }: CategoryTabsProps) {
  const { state, reload } = useLoad(vehicle._id, () => loadCategories(vehicle))
  if (state.status === 'loading') return <GarageTabsLoading />
  if (state.status === 'failed')
    return (
      <View style={middle}>
        <Link onPress={reload}>Não foi possível carregar as peças. Tentar novamente</Link>
      </View>
    )
  const shown = sortCategories(state.data).slice(0, 4)
  if (!shown.length) return null
  return (
    <Tabs
      key={vehicle._id}
      variant="secondary"
      justify={false}
      onTabChange={(page) => page === shown.length && onPressGoToGarage()}
    >
      {shown.map((category) => (
        <Tab key={category.value} heading={category.title}>
          <BestSellers category={category} vehicle={vehicle} handlePress={handlePress} />
        </Tab>
      ))}
      <Tab heading="ir para a garagem" />
    </Tabs>
  )
}
type CategoryTabsProps = {
  vehicle: Vehicle
  handlePress: PartsPress
  onPressGoToGarage: () => void
}
/** Opens a product, or a category's page. */
export type PartsPress = (target: (ProductCellRecord & { type: 'product' }) | PartCategory) => void

function BestSellers({ category, vehicle, handlePress }: BestSellersProps) {
  const { state } = useLoad(category.value, () => loadBestSellers(category.value, vehicle))
  return (
    <View>
      <Text strong size="sm" style={{ padding: 10 }}>
        os mais vendidos da categoria
      </Text>
      {state.status === 'loading' && <GarageTabsLoading />}
      {state.status === 'ready' &&
        state.data.map((product) => (
          <GarageTabsProductItem
            key={product.prodId}
            product={product}
            onPress={() => handlePress({ ...product, type: 'product' })}
          />
        ))}
      <Touchable onPress={() => handlePress(category)}>
        <View inline style={all}>
          <Text strong style={{ color: red, fontSize: 14 }}>
            ver todos os itens
          </Text>
          <Svg image="icon-right-arrow" width={14} height={14} fill={red} />
        </View>
      </Touchable>
    </View>
  )
}
type BestSellersProps = { category: PartCategory; vehicle: Vehicle; handlePress: PartsPress }

export const GarageTabsLoading = () => (
  <View style={middle}>
    <Loading size="md" />
  </View>
)

const red = '#e60014'
const middle: ViewStyle = { alignItems: 'center', paddingVertical: 12 }
const all: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: 12,
  backgroundColor: '#f5f5f5',
}
