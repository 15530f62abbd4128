/*
 * Shows the same sentence at the usual size, larger and bold, and for a base width of 320, then a
 * longer sentence that needs more than one line.
 */
import { ScalableText } from '../../../src/brand_views'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'usual size': <ScalableText>Ofertas que combinam com você</ScalableText>,
  'size 24, bold': (
    <ScalableText style={{ fontSize: 24, fontWeight: 'bold' }}>Ofertas que combinam com você</ScalableText>
  ),
  'for screens 320 wide': <ScalableText deviceBaseWidth={320}>Ofertas que combinam com você</ScalableText>,
  'more than one line': (
    <ScalableText>
      Frete grátis ilimitado em milhares de produtos, com entrega no dia seguinte nas capitais
    </ScalableText>
  ),
}
