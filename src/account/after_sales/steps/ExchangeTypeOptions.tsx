/*
 * Offers the record's exchange types as tiles, stores the tapped one, and then tells the parent.
 */
import { useDispatch } from 'react-redux'
import { setExchangeType } from '../afterSalesSlice'
import { useAfterSales } from '../useAfterSales'
import { OptionTiles } from './OptionTiles'
import { Step } from './Step'

/** The choice between the same product again and similar ones. */
export function ExchangeTypeOptions({ onChoose }: { onChoose: () => void }) {
  const { record, exchangeType } = useAfterSales()
  const dispatch = useDispatch()
  return (
    <Step title={record.typeProductLabel}>
      <OptionTiles
        options={record.typeProductOptions}
        selectedIndex={exchangeType.selectedIndex}
        iconsOf={({ id = '' }) => icons.get(id) ?? []}
        onPress={(option, index) => {
          // Redux dispatches synchronously, so the store already holds the new type when
          // `onChoose` runs. An id missing from `icons` gives a tile with its label alone.
          dispatch(setExchangeType(option, index))
          onChoose()
        }}
      />
    </Step>
  )
}

const icons = new Map([
  ['SAME_PRODUCT', ['icon-package-condition']],
  ['SIMILAR_PRODUCT', ['icon-similar-product']],
])
