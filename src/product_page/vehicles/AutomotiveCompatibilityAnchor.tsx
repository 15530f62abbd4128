import type { ViewStyle } from 'react-native'
import { Link, Svg, Text, View } from '../../design_kit'
import { showModal } from '../store/page/modal'
import { usePageDispatch } from '../store/usePageState'
import { useCompatibleVehicles } from './useCompatibleVehicles'

/** Tells that a product fits several vehicles, with a link to the list. */
export function AutomotiveCompatibilityAnchor({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  const vehicles = useCompatibleVehicles(productId)
  if (!vehicles) return null
  return (
    <View inline style={row}>
      <Svg image="automotive-compatible-cars" width={30} height={30} />
      <Text style={{ flex: 1 }}>
        Este produto serve em{' '}
        <Link onPress={() => dispatch(showModal('modal-automotive-compatibility'))}>diversos veículos</Link>
      </Text>
    </View>
  )
}

const row: ViewStyle = { alignItems: 'center', gap: 10, paddingHorizontal: 15, paddingVertical: 5 }
