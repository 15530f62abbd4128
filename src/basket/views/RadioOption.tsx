/*
 * Draws a row with a radio mark and the caller's content, and makes the row pressable unless it is
 * disabled. The selection belongs to the caller: a press just calls `onSelect`, and the mark
 * changes when `isSelected` comes back changed.
 */
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Loading } from '../../design_kit'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'

/** A radio button, with its label as `children`. */
export function RadioOption({
  isSelected,
  isBusy,
  onSelect,
  disabled = false,
  children,
  ...look
}: RadioOptionProps) {
  // By default the mark and the children are pushed to opposite ends of the row. ConflictOption
  // passes `flex-start` to keep its label beside the mark.
  const { shouldShowBottomLine, justifyContent = 'space-between' } = look
  const content = (
    <View style={[row, { justifyContent }, shouldShowBottomLine && line]}>
      <RadioMark isSelected={isSelected} isBusy={isBusy} />
      {children}
    </View>
  )
  // Returns the bare row, because a touchable nested in another would take the press from the
  // outer one and be announced as a second radio button.
  if (disabled) return content
  return (
    <LoadingWrapper accessibilityRole="radio" aria-checked={isSelected} onPress={onSelect}>
      {content}
    </LoadingWrapper>
  )
}
type RadioOptionProps = {
  isSelected: boolean
  /** A spinner replaces the radio mark. */
  isBusy?: boolean
  onSelect?: () => void
  /** Not pressable itself, since the area around it is. */
  disabled?: boolean
  shouldShowBottomLine?: boolean
  justifyContent?: ViewStyle['justifyContent']
  children?: ReactNode
}

function RadioMark({ isSelected, isBusy }: Pick<RadioOptionProps, 'isSelected' | 'isBusy'>) {
  const { brandColor } = useBasketTheme()
  // Being busy wins over being selected: the spinner is shown in either case.
  if (isBusy)
    return (
      <View style={place}>
        <Loading color={brandColor} />
      </View>
    )
  return (
    <View style={[ring, isSelected && { borderColor: brandColor }]}>
      {isSelected && <View style={[dot, { backgroundColor: brandColor }]} />}
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingVertical: 15 }
const line: ViewStyle = { borderBottomWidth: 1, borderColor: '#0000001a' }
/**
 * Shared by the spinner and the ring, so the label does not shift when one replaces the other.
 */
const place: ViewStyle = { width: 20, height: 20, marginRight: 15 }
/**
 * The radius is half of the 20-point width, which gives a circle. Inside the 2-point border 16
 * points remain, so the 10-point dot has 3 on each side.
 */
const ring: ViewStyle = {
  ...place,
  borderWidth: 2,
  borderRadius: 10,
  borderColor: 'lightgrey',
  alignItems: 'center',
  justifyContent: 'center',
}
const dot: ViewStyle = { width: 10, height: 10, borderRadius: 5 }
