/*
 * Puts the home together: header and banner, then the type filter and the market list inside
 * EccomerceValidation. The filter and the list pass each other nothing; both read useMarketGroups,
 * so a type chosen in one narrows the other. A market that leads out of the grocery comes back
 * through selectStoreKelm to leaveForStore.
 */
import { ScrollView, View, type ViewStyle } from 'react-native'
import { TessikGeneric } from '../banners/TessikGeneric'
import { CategorizedMarket } from '../markets/CategorizedMarket'
import { CategoryFilter } from '../markets/CategoryFilter'
import { EccomerceValidation } from '../markets/EccomerceValidation'
import { useMarketRefresh } from '../markets/useMarketRefresh'
import { groceryTheme } from '../ui/groceryTheme'
import { GroceryHomeHeader } from './GroceryHomeHeader'
import { useStoreRedirect } from './useStoreRedirect'

/** The markets near the customer. */
export function GroceryHomeScreen() {
  useMarketRefresh()
  // The returned function asks through the STORE dialog first, so a press alone opens no link.
  const leaveForStore = useStoreRedirect()
  return (
    <ScrollView style={page} contentContainerStyle={{ flexGrow: 1 }}>
      <GroceryHomeHeader />
      <View style={content}>
        <TessikGeneric typeScreen="mercados" position="top" />
        <EccomerceValidation>
          <CategoryFilter />
          <View style={markets}>
            <CategorizedMarket selectStoreKelm={(market) => void leaveForStore(market)} />
          </View>
        </EccomerceValidation>
      </View>
    </ScrollView>
  )
}

const { colors, spacing } = groceryTheme
const page: ViewStyle = { flex: 1, backgroundColor: colors.white }
/**
 * Grows so that the grey ground reaches the bottom when few markets show.
 */
const content: ViewStyle = {
  flexGrow: 1,
  paddingBottom: spacing.lg,
  borderTopLeftRadius: 20,
  borderTopRightRadius: 20,
  backgroundColor: colors.lighterGrey,
}
const markets: ViewStyle = { paddingHorizontal: spacing.sm }
