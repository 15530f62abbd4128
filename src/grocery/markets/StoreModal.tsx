import { Image, View, type ViewStyle } from 'react-native'
import { Button, Svg } from '../../design_kit'
import { DialogCard } from '../dialogs/DialogCard'
import type { DialogActions, DialogProperties } from '../dialogs/dialogRecords'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'

/** Asks before the customer leaves for the chain's own stores. */
export const StoreModal = ({ storeImg, title, description, ...rest }: StoreModalProps) => (
  <DialogCard>
    <TrackedTouchable accessibilityLabel="Fechar" hitSlop={hitSlop} onPress={rest.onDismiss} style={close}>
      <Svg image="icon-close" width={18} height={18} fill="primary" />
    </TrackedTouchable>
    <View style={middle}>
      {storeImg && <Image source={storeImg} resizeMode="contain" style={{ width: 130, height: 130 }} />}
    </View>
    <Typography fontWeight="bold" color="black">
      {title}
    </Typography>
    <Typography color="black">{description}</Typography>
    <Button variant="primary" value={rest.okButton} onPress={() => rest.onConfirm()} />
    <Button variant="default" value={rest.cancelButton} onPress={rest.onDismiss} />
  </DialogCard>
)
type StoreModalProps = DialogProperties['STORE'] & DialogActions

const hitSlop = { top: 12, bottom: 12, left: 12, right: 12 }
const close: ViewStyle = { alignSelf: 'flex-end' }
const middle: ViewStyle = { alignItems: 'center' }
