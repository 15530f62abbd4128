/*
 * Shows the picture with both sides given, with the width alone, with no size at all, and in the
 * frame of the error variant, where only the width is set.
 */
import { Image, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const phone = '/pictures/phone/2f6fd0.svg'

export const specimens: Specimens = {
  'width and height, bordered': (
    <View inline style={{ gap: 12 }}>
      <Image src={phone} imageLabel="Smartphone azul" width={90} height={90} />
      <Image src="/pictures/headphone/c2384d.svg" imageLabel="Fone vermelho" width={90} bordered />
    </View>
  ),
  'as wide as its container': <Image src="/pictures/sofa/3f8f6b.svg" imageLabel="Sofá verde" />,
  'centred in a frame': <Image src={phone} imageLabel="Smartphone azul" width={60} variant="error" />,
}
