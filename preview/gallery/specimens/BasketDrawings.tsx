/*
 * Lays out the drawings held in the `icons` of the current locale, in a row that wraps, each above
 * its own key as a caption.
 */
import { Text, View } from '../../../src/design_kit'
import { getLocale } from '../../../src/basket/texts/getLocale'
import type { Specimens } from '../specimen'

/**
 * An entry without a drawing is left out by the `Drawing &&` test. Captions swap underscores for
 * spaces, so that `a_b` reads "a b".
 */
function Drawings() {
  return (
    <View inline style={{ flexWrap: 'wrap' }}>
      {Object.entries(getLocale().icons).map(
        ([name, Drawing]) =>
          Drawing && (
            <View
              key={name}
              style={{ width: 78, height: 78, alignItems: 'center', justifyContent: 'flex-end' }}
            >
              <Drawing />
              <Text style={{ fontSize: 7, lineHeight: 9, marginTop: 4 }} textAlign="center">
                {name.replaceAll('_', ' ')}
              </Text>
            </View>
          ),
      )}
    </View>
  )
}

export const specimens: Specimens = { 'by the codes of cards, services and payments': <Drawings /> }
