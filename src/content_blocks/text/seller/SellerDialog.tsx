/*
 * Draws a modal with a seller's name, its description and, where the policy has them, its return
 * and delivery texts under headings of their own. The caller holds the open state: `visible` comes
 * in from it, and `onHide` asks it to close.
 */
import { View, type ViewStyle } from 'react-native'
import { Modal, Text } from '../../../design_kit'
import { SellerHeading } from './SellerHeading'

/** Everything that a seller tells of itself. */
export function SellerDialog({ name, description, policy, visible, onHide }: SellerDialogProps) {
  // Destructuring null or undefined would throw, so a missing policy becomes an empty object and
  // both sections stay out.
  const { exchange, delivery } = policy ?? {}
  return (
    <Modal aria-label={name} visible={visible} onHide={onHide}>
      <View style={box}>
        <SellerHeading>{name}</SellerHeading>
        <Text>{description}</Text>
        {exchange && (
          <>
            <SellerHeading>devolução</SellerHeading>
            <Text>{exchange}</Text>
          </>
        )}
        {delivery && (
          <>
            <SellerHeading>entrega</SellerHeading>
            <Text>{delivery}</Text>
          </>
        )}
      </View>
    </Modal>
  )
}
export type SellerPolicy = { delivery?: string; exchange?: string }
type SellerDialogProps = {
  name?: string
  description?: string
  policy?: SellerPolicy | null
  visible: boolean
  onHide: () => void
}

const box: ViewStyle = { padding: 24, borderRadius: 6, backgroundColor: 'white' }
