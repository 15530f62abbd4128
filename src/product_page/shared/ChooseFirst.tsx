import type { ViewStyle } from 'react-native'
import { Button, Text, View } from '../../design_kit'
import { hideModal } from '../store/page/hideModal'
import { currentRoute, openAlone } from '../store/navigation'
import { usePageDispatch, usePageState } from '../store/usePageState'
import { useFirstSelection } from './useFirstSelection'

/**
 * Shown in place of an offer until the customer has chosen the variations, with a button to the product's page, where
 * they are chosen. Variations without an alternative are chosen automatically.
 */
export function ChooseFirst({ productId }: { productId: string }) {
  useFirstSelection(productId)
  const dispatch = usePageDispatch()
  const front = usePageState(({ nav }) => currentRoute(nav))
  function choose() {
    if (front?.routeName === 'produto') void dispatch(hideModal())
    else dispatch(openAlone('produto', { ...front?.params, id: productId, title: undefined }))
  }
  return (
    <View style={parts}>
      <Text textAlign="center">Primeiro, escolha as opções do produto, como a cor ou o tamanho.</Text>
      <Button variant="primary" fullWidth value="Escolher opções" onPress={choose} />
    </View>
  )
}

const parts: ViewStyle = { gap: 15, padding: 15 }
