/*
 * Shows a quantity between two icon buttons and keeps no state: presses go straight to the caller,
 * who passes the new quantity back. At 1 or less the left button shows the bin and is named for
 * removal, yet it still calls `decrement`, so the caller handles the step to nothing.
 */
import type { ViewStyle } from 'react-native'
import { groceryTheme } from './groceryTheme'
import { IconButton } from './IconButton'
import { GridItem } from './LayoutItem'
import { SvgIcon } from './SvgIcon'
import { Typography } from './Typography'

/** How many there are, with one less and one more. The caller decides what a press does. */
export function QuantityControl({ itemQuantity, itemLoading, increment, decrement }: QuantityControlProps) {
  const isFilled = itemQuantity >= 0
  return (
    <GridItem
      radius="circle"
      width={100}
      borderWidth={1}
      borderColor={isFilled ? 'white' : 'primary'}
      backgroundColor={isFilled ? 'primary' : 'white'}
      gutterInner={isFilled ? 'xs' : 'none'}
      alignItems="center"
      justifyContent="space-between"
      wrap="nowrap"
    >
      <IconButton
        icon={itemQuantity > 1 ? 'ICON_MINUS' : 'ICON_TRASH'}
        name={itemQuantity > 1 ? 'Diminuir' : 'Remover'}
        hitSlop={hitSlop}
        onPress={decrement}
        style={end}
      />
      {itemLoading ? (
        <SvgIcon icon="ICON_HOUR_GLASS" />
      ) : (
        <Typography preset="title" color={isFilled ? 'white' : 'primary'}>
          {itemQuantity}
        </Typography>
      )}
      <IconButton icon="ICON_PLUS" name="Aumentar" hitSlop={hitSlop} onPress={increment} style={end} />
    </GridItem>
  )
}
type QuantityControlProps = {
  /**
   * While `itemLoading` is set an hourglass stands in for this number, but both buttons keep their
   * handlers.
   */
  itemQuantity: number
  /** A change is under way. */
  itemLoading?: boolean
  increment: () => void
  decrement: () => void
}

const end: ViewStyle = { width: 24, height: 24, borderRadius: groceryTheme.borderRadius.default }
/**
 * With this the 24 by 24 buttons react over 44 in height and 40 in width.
 */
const hitSlop = { top: 10, bottom: 10, left: 8, right: 8 }
