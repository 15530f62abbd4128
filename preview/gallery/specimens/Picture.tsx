/*
 * Shows which source a picture takes when the medium size is given and when it is absent.
 */
import { Picture, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The two sizes differ in colour, so the one chosen can be recognised; the second label expects
 * the brown `small`.
 */
const small = '/pictures/coffee/8a4b2f.svg'
const large = '/pictures/coffee/2f6fd0.svg'

export const specimens: Specimens = {
  'the medium size, or its nearest substitute': (
    <View inline style={{ gap: 12 }}>
      <Picture sources={{ medium: large, large }} imageLabel="Cafeteira azul" width={90} height={90} />
      <Picture sources={{ large, small }} imageLabel="Cafeteira marrom" width={90} height={90} />
    </View>
  ),
}
