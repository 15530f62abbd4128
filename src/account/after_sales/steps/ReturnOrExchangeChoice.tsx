/*
 * Shows the record's initial options as tiles and turns a tap into the actions that `chooseWay`
 * gives for that option.
 */
import { useDispatch } from 'react-redux'
import { chooseWay } from '../chooseQuantity'
import { useAfterSales } from '../useAfterSales'
import { OptionTiles } from './OptionTiles'
import { Step } from './Step'

/** The choice between getting the money back and getting another product. */
export function ReturnOrExchangeChoice() {
  const { record, initialOptions } = useAfterSales()
  const dispatch = useDispatch()
  return (
    <Step title={record.initialOptionsLabel}>
      <OptionTiles
        options={record.initialOptions}
        selectedIndex={initialOptions.selectedIndex}
        iconsOf={({ id = '' }) => [icons.get(id) ?? 'icon-refund']}
        onPress={(option, index) => {
          // The actions go out in the order given. The screen uses `chooseWay` too when a lone
          // option is chosen on loading.
          for (const action of chooseWay(option, index, record)) dispatch(action)
        }}
      />
    </Step>
  )
}

const icons = new Map([
  ['EXCHANGE', 'icon-exchange'],
  ['RETURN', 'icon-return'],
])
