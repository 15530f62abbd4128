/*
 * Shows the author's line above a review, once with its default spacing and once with none.
 */
import { Author, Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Shared by both specimens, so that the spacing is all that differs.
 */
const review = <Text size="xs">Chegou antes do prazo e muito bem embalado.</Text>

export const specimens: Specimens = {
  'above a review': (
    <View>
      <Author>Marina S., em 12/12/2026</Author>
      {review}
    </View>
  ),
  'close to what follows': (
    <View>
      <Author spacing={null}>Marina S., em 12/12/2026</Author>
      {review}
    </View>
  ),
}
