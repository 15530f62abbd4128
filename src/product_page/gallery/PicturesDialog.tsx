import type { ViewStyle } from 'react-native'
import { FullDialog, PictureViewer, SafeAreaView, Svg, Text, Touchable, View } from '../../design_kit'

/** Pictures over the whole screen, to look at closely. */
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
  /** Which of them shows. */
  index: number
  visible: boolean
  onIndexChange: (index: number) => void
  /** Asked for by the cross, a swipe down and the back key. */
  onHide: () => void
}

const header: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  minHeight: 50,
  // Only the upper end of the screen is near.
  paddingBottom: 0,
  alignItems: 'center',
  justifyContent: 'center',
  // Keeps the numbers legible over a zoomed picture.
  backgroundColor: '#fffc',
  pointerEvents: 'box-none',
}
const corner: ViewStyle = { position: 'absolute', right: 0, bottom: 0 }
const cross: ViewStyle = { padding: 15 }
