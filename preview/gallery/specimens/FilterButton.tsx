/*
 * Shows the button that opens the filters, with some chosen and with none.
 */
import { FilterButton } from '../../../src/content_blocks'
import { BrandManager } from '../../../src/core/brand'
import type { Specimens } from '../specimen'

const press = () => undefined
/**
 * Two of the three options are chosen, so a count of options differs from a count of filters.
 */
const filters = [
  { id: 'marca', filtered: true, options: [{ filtered: true }, { filtered: true }, { filtered: false }] },
]

export const specimens: Specimens = {
  'with chosen filters': (
    <FilterButton
      title="filtrar"
      showFilterIcon
      filters={filters}
      textColor={BrandManager.colors.primary}
      onPress={press}
    />
  ),
  plain: <FilterButton title="Refinar busca" filters={[]} onPress={press} />,
}
