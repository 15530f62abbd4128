/*
 * Pins a badge 8 from the top and left of a square picture, whose box is 180 wide to match its
 * height.
 */
import { Badge, Image, Pin, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'a stamp over a picture': (
    <View style={{ width: 180 }}>
      <Image src="/pictures/blender/c2384d.svg" imageLabel="Liquidificador" height={180} />
      <Pin top={{ xxs: 8 }} left={{ xxs: 8 }}>
        <Badge variant="primary">Oferta do dia</Badge>
      </Pin>
    </View>
  ),
}
