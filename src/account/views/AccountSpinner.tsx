/*
 * Centres nothing itself: it gives the brand's loading spinner a grey area that takes up the free
 * space.
 */
import { View, type ViewStyle } from 'react-native'
import { LoadingSpinner } from '../../brand_views'
import { BrandManager } from '../../core/brand'

/** Fills a screen that is loading. */
export const AccountSpinner = () => (
  <View style={area}>
    <LoadingSpinner color={BrandManager.colors.primary} />
  </View>
)

const area: ViewStyle = { flex: 1, backgroundColor: '#ededed' }
