/*
 * Shows an option's title, picture and uncut text in a modal. Whether it is open is up to the
 * caller, who must lower visible when onHide is called.
 */
import { View } from 'react-native'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { Image, Modal, Text } from '../../../design_kit'

/** The whole description of an option. */
export function DescriptionDialog({ cover, visible, onHide }: DescriptionDialogProps) {
  // imgModal is separate from the imgCover on the card; without it the text follows the title
  // directly.
  const { coverTitle, imgModal, coverDescription } = textsOf(cover)
  return (
    <Modal aria-label={coverTitle} visible={visible} onHide={onHide} spacing={null}>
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
type DescriptionDialogProps = { cover: PublishedItem; visible: boolean; onHide: () => void }
