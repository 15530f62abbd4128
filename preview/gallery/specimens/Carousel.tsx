/*
 * Shows a carousel of three pictures and a text, none of which sets a width of its own.
 */
import { Carousel, Image, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'slots of one width': (
    <Carousel>
      {['tyre', 'battery', 'carstereo'].map((product) => (
        <Image key={product} src={`/pictures/${product}/2f6fd0.svg`} />
      ))}
      <Text size="sm">Ver tudo para o seu carro</Text>
    </Carousel>
  ),
}
