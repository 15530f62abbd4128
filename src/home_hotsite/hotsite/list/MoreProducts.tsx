import { View, type ViewStyle } from 'react-native'
import { LoadingSpinner } from '../../../brand_views'
import { Button } from '../../../design_kit'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePage'
import { loadMore } from '../state/loadMore'

/** The next products are on their way. The list asks for them once, so after a failure the customer does. */
export function MoreProducts() {
  const page = useHotsitePage()
  const hasFailed = useHotsiteState((state) => state.loadProductsError)
  return (
    <View style={place}>
      {hasFailed ? (
        <Button variant="default" size="md" value="tentar novamente" onPress={() => loadMore(page)} />
      ) : (
        <LoadingSpinner size="small" />
      )}
    </View>
  )
}

const place: ViewStyle = { height: 60, alignItems: 'center', justifyContent: 'center' }
