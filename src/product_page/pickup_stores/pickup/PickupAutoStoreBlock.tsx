/*
 * Shows a box that offers pickup of tyres at a garage, with one link to an explanation and one
 * button to the choice of garages. It only reads the freight quote of the product's main offer and
 * requests nothing itself, apart from what the hooks do. Both actions just open a dialog through
 * the page state.
 */
import type { ViewStyle } from 'react-native'
import { BoxUI, Button, Link, Text, Title } from '../../../design_kit'
import { useFeature } from '../../store/pageHooks'
import { showModal } from '../../store/page/modal'
import { useMainOffer } from '../../store/productHooks'
import { useFreight } from '../../freight/useFreight'
import { usePageDispatch } from '../../store/usePageState'

/** Tells tyre buyers about garages that fit the tyres, once the freight quote includes that option. */
export function PickupAutoStoreBlock({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  const { offer } = useMainOffer(productId)
  const options = useFreight(offer)?.options?.options
  const isOn = useFeature('pickupAutoStore')
  // Without a quote the search for the option gives undefined, which counts as not found, so the
  // box stays hidden. One AUTOSTORE entry among the options is enough to show it.
  if (!isOn || !options?.some(({ id }) => id === 'AUTOSTORE')) return null
  return (
    <BoxUI variant="bordered" style={box}>
      <Title variant="primary" size="sm" spacing={null} icon={icon}>
        pegue na oficina
      </Title>
      <Text size="xs">
        Pegue seus pneus na oficina mais próxima e ganhe a montagem gratuita.{' '}
        <Link size="xs" onPress={() => dispatch(showModal('modal-info-pickup-autostore'))}>
          Saiba mais
        </Link>
      </Text>
      <Button value="Ver oficinas" onPress={() => dispatch(showModal('modal-pickup-autostore'))} />
    </BoxUI>
  )
}

const icon = { image: 'icon-pickup-autostore', width: 34, height: 34, fill: 'primary' }
const box: ViewStyle = { flexBasis: 'auto', marginHorizontal: 15, gap: 10 }
