/*
 * Draws a drop-down whose options open in a sliding layer: a panel with an OK button at the bottom
 * on iOS, a plain sheet elsewhere. `useChoice` supplies the options, the choice and the open
 * state. From these come the words in the box, which also serve as its accessible label, and the
 * marked row. Choosing a row closes the layer and reports to `onSelect`; OK, the back key and the
 * backdrop just hide it.
 */
import type { ViewStyle } from 'react-native'
import { osName } from '../../platform/os'
import { windowInsets } from '../../platform/windowInsets'
import { SlidingLayer } from '../dialogs/SlidingLayer'
import { Svg } from '../icons/Svg'
import { Text } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import { useTheme } from '../theme/theme'
import { ChoiceBox } from './ChoiceBox'
import { OptionRows } from './OptionRows'
import type { SelectProps } from './SelectProps'
import { useChoice } from './useChoice'

/** The plain drop-down. Until the customer chooses, it reads as if the first option were chosen. */
export function SelectPicker(props: SelectProps) {
  const { disabled, placeholderText, onSelect, children } = props
  const theme = useTheme(props.theme)
  // An iPhone shows the options on a panel at the bottom of the screen.
  const isIPhone = osName === 'ios'
  // Only the children and `disabled` matter to `useChoice`. The value is always reported as a
  // string, so 3 arrives as "3" and a missing value as "", and the label is not passed on.
  const { options, closed, chosen, open, ...list } = useChoice(
    { children, disabled },
    ({ value, position }) => onSelect?.(String(value ?? ''), position),
  )
  // Without a choice the first row is marked. The list starts three rows above the marked one:
  // position 5 starts at 2, while position 1 would give -2 and is held at 0.
  const shown = chosen?.position ?? 0
  // The inset is added to the panel's height and again as its bottom padding, so the content keeps
  // 260: an inset of 34 gives a height of 294 with 34 left free.
  const { bottom: homeBar } = windowInsets()
  // The empty object keeps this from failing when there are no options at all.
  const { label, value } = chosen ?? options[0] ?? {}
  const isHinted = closed || (isIPhone && !chosen)
  // An empty placeholder falls through to the option. With placeholder "Tamanho" and a first
  // option "P", nothing chosen reads "Tamanho" on iOS and "P" elsewhere; a closed picker reads
  // "Tamanho" on both. An option without a label shows its value.
  const words = String((isHinted && placeholderText) || (label ?? value ?? ''))
  return (
    <>
      <Touchable
        theme={theme}
        accessibilityRole="combobox"
        aria-label={words}
        aria-expanded={open}
        aria-disabled={closed}
        feedback={!closed}
        onPress={closed ? undefined : list.show}
      >
        {isIPhone ? (
          <ChoiceBox
            theme={theme}
            select={props}
            closed={closed}
            chosen={{ label: words, image: chosen?.image, position: shown }}
          />
        ) : (
          <View inline style={[box, closed && { opacity: 0.5 }]}>
            <Text theme={theme} size="sm" numberOfLines={1} style={{ flex: 1, color: '#666' }}>
              {words}
            </Text>
            <Svg theme={theme} image="icon-down" width={20} height={20} fill="#666" />
          </View>
        )}
      </Touchable>
      <SlidingLayer
        aria-label={placeholderText || 'Opções'}
        visible={open}
        onBack={list.hide}
        onBackdropPress={list.hide}
        style={isIPhone && { justifyContent: 'flex-end', padding: 0 }}
      >
        <View style={[sheet, isIPhone && { height: 260 + homeBar, paddingBottom: homeBar }]}>
          <OptionRows
            theme={theme}
            options={options}
            // Starts a little above the chosen option, to show that there are more that way.
            startAt={Math.max(0, shown - 3)}
            isChosen={(_option, position) => position === shown}
            onChoose={list.select}
          />
          {isIPhone && (
            <Touchable theme={theme} accessibilityRole="button" onPress={list.hide} style={done}>
              <Text theme={theme} style={{ fontSize: 18 }}>
                OK
              </Text>
            </Touchable>
          )}
        </View>
      </SlidingLayer>
    </>
  )
}

/**
 * The automatic top margin pushes the button to the lower end of the panel, however few rows there
 * are.
 */
const done: ViewStyle = { alignSelf: 'flex-end', marginTop: 'auto', padding: 12, paddingRight: 25 }
const box: ViewStyle = {
  height: 50,
  paddingHorizontal: 10,
  borderWidth: 2,
  borderColor: '#ccc',
  alignItems: 'center',
}
/**
 * Shrinking lets a long list fit the screen instead of growing past it.
 */
const sheet: ViewStyle = { flexShrink: 1, backgroundColor: 'white' }
