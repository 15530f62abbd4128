/*
 * Shows the full-page notice with its default texts, with a second button, and with its own title
 * and message. Boxes of a fixed height stand in for the screen, and the presses do nothing.
 */
import { View } from 'react-native'
import { Placeholder } from '../../../src/brand_views'
import type { Specimens } from '../specimen'

const retry = () => undefined
const home = { text: 'página inicial', onPress: retry }

export const specimens: Specimens = {
  'failed connection': (
    <View style={{ height: 480 }}>
      <Placeholder onRetry={retry} />
    </View>
  ),
  'with a second way on': (
    <View style={{ height: 480 }}>
      <Placeholder onRetry={retry} other={home} />
    </View>
  ),
  'own texts': (
    <View style={{ height: 480 }}>
      <Placeholder
        title="Página não encontrada"
        message="Esta oferta já terminou. Veja outras que separamos para você"
        onRetry={retry}
      />
    </View>
  ),
}
