import type { ViewStyle } from 'react-native'
import { Button, Text, View } from '../../design_kit'
import { hideModal } from '../store/page/hideModal'
import { currentRoute, openAlone } from '../store/navigation'
import { usePageDispatch, usePageState } from '../store/usePageState'
import { useFirstSelection } from './useFirstSelection'

/**
 * Stands where an offer is wanted and the customer has yet to choose one. The product's page, where that is done, is one
 * press away. What needs no choice is chosen at once.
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
