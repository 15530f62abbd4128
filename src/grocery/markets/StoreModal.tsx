/*
 * Lays out a question with a picture, a title, a text and two answers. It navigates nowhere
 * itself: the first button calls onConfirm, while the outlined one and the cross both call
 * onDismiss. Leaving or closing is up to those callbacks.
 */
import type { ViewStyle } from 'react-native'
import { View } from 'react-native'
import { DialogCard } from '../dialogs/DialogCard'
import type { DialogActions, DialogProperties } from '../dialogs/dialogRecords'
import { Button } from '../ui/Button'
import { IconButton } from '../ui/IconButton'
import { SvgIcon } from '../ui/SvgIcon'
import { Typography } from '../ui/Typography'

/** Asks before the customer leaves for the chain's own stores. */
export const StoreModal = ({ storeImg, title, description, ...rest }: StoreModalProps) => (
  <DialogCard>
    <IconButton icon="ICON_CLOSE" name="Fechar" onPress={rest.onDismiss} style={close} />
    <View style={{ alignItems: 'center' }}>
      <SvgIcon icon={storeImg} size={130} />
    </View>
    <Typography role="heading" fontWeight="bold" color="black">
      {title}
    </Typography>
    <Typography color="black">{description}</Typography>
    <Button flat text={rest.okButton} onPress={() => rest.onConfirm()} />
    <Button flat outline text={rest.cancelButton} onPress={rest.onDismiss} />
  </DialogCard>
)
/**
 * The dialog's own content joined with the callbacks, so whoever shows it must supply both.
 */
type StoreModalProps = DialogProperties['STORE'] & DialogActions

/** In the card's corner. */
const close: ViewStyle = { alignSelf: 'flex-end', marginTop: -12, marginRight: -12 }
