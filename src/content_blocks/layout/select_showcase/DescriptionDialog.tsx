import { View } from 'react-native'
import { Image, Modal, Text } from '../../../design_kit'
import type { Cover } from './readOption'

/** The whole description of an option. */
export function DescriptionDialog({ cover, visible, onHide }: DescriptionDialogProps) {
  const { coverTitle, imgModal, coverDescription } = cover
  return (
    <Modal visible={visible} onHide={onHide} spacing={null}>
      <View style={{ marginHorizontal: 20 }}>
        <Text color="dark" size="lg" strong>
          {coverTitle}
        </Text>
        {imgModal && <Image src={imgModal} style={{ marginVertical: 20, borderRadius: 5 }} />}
        <Text color="darker" size="xs" style={{ lineHeight: 20 }}>
          {coverDescription}
        </Text>
      </View>
    </Modal>
  )
}
type DescriptionDialogProps = { cover: Cover; visible: boolean; onHide: () => void }
