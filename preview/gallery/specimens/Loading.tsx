/*
 * Shows the loading sign in its default form, large, and in a colour of its own.
 */
import { Loading, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'small, large, in a given colour': (
    <View inline style={{ gap: 20, alignItems: 'center' }}>
      <Loading />
      <Loading size="lg" />
      <Loading color="#999" />
    </View>
  ),
}
