/*
 * Shows the bar at four points on the way to a minimum order. The texts fit a minimum of R$ 50,00:
 * with 30,00 missing, 20 / 50 gives 0.4.
 */
import { MinimumOrderBar, Text } from '../../../src/brand_views'
import type { Specimens } from '../specimen'

const missing = (text: string) => <Text style={{ textAlign: 'center' }}>{text}</Text>

/**
 * The last value, 1.4, lies beyond the full bar at 1 and comes without a text.
 */
export const specimens: Specimens = {
  'just begun': <MinimumOrderBar progress={0.02}>{missing('faltam R$ 49,00')}</MinimumOrderBar>,
  'on the way': <MinimumOrderBar progress={0.4}>{missing('faltam R$ 30,00')}</MinimumOrderBar>,
  'nearly there': <MinimumOrderBar progress={0.98}>{missing('faltam R$ 1,00')}</MinimumOrderBar>,
  reached: <MinimumOrderBar progress={1.4} />,
}
