/*
 * Shows the frame with a page at a fixed height, and with markup whose height isn't given.
 */
import { View } from 'react-native'
import { Iframe } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const text = 'Tela de 6,5 polegadas, câmera tripla e bateria para o dia todo. '.repeat(8)

/**
 * The origin is read while the module loads, so a global location must exist by then.
 */
export const specimens: Specimens = {
  'a page of a given height': (
    <Iframe src={`${location.origin}/worlds/gallery/videos/embed/1292000`} height={160} />
  ),
  'markup from elsewhere, as high as its text': (
    <View>
      <Iframe content={`<h3>Descrição</h3><p>${text}</p>`} />
    </View>
  ),
}
