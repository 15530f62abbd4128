import type { ViewStyle } from 'react-native'
import { FullDialog, PictureViewer, SafeAreaView, Svg, Text, Touchable, View } from '../../design_kit'

/** Pictures in full screen, to zoom into. */
export function PicturesDialog({ pictures, index, visible, onIndexChange, onHide }: PicturesDialogProps) {
  return (
    <FullDialog aria-label="Imagens do produto" transparent visible={visible} onClose={onHide}>
      <PictureViewer
        pictures={pictures}
        index={index}
        onIndexChange={onIndexChange}
        onClose={onHide}
        style={{ backgroundColor: 'white' }}
      >
        <SafeAreaView style={header}>
          <Text color="dark">{`${index + 1}/${pictures.length}`}</Text>
          <View style={corner}>
            <Touchable accessibilityRole="button" accessibilityLabel="Fechar" onPress={onHide} style={cross}>
              <Svg image="icon-close" width={20} height={20} fill="#333" />
            </Touchable>
          </View>
        </SafeAreaView>
      </PictureViewer>
    </FullDialog>
  )
}
type PicturesDialogProps = {
  pictures: readonly string[]
  /** The picture that shows. */
  index: number
  visible: boolean
  onIndexChange: (index: number) => void
  /** Called by the close button, a swipe down and the back key. */
  onHide: () => void
}

const header: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  minHeight: 50,
  // The header is at the top, so it needs no padding for the screen's bottom edge.
  paddingBottom: 0,
  alignItems: 'center',
  justifyContent: 'center',
  // Keeps the numbers legible over a zoomed picture.
  backgroundColor: '#fffc',
  pointerEvents: 'box-none',
}
const corner: ViewStyle = { position: 'absolute', right: 0, bottom: 0 }
const cross: ViewStyle = { padding: 15 }
