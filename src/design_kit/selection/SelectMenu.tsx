/*
 * Draws a box that reads the same heading whatever is chosen, and opens a panel of options when
 * pressed. `useChoice` takes the options from the children and holds both the choice and the open
 * state; the frame and the panel call its `show`, `hide` and `select`. A selection closes the
 * panel, is stored, and then goes to `onSelect`.
 */
import type { ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { View } from '../primitives/View'
import { Title } from '../text/Title'
import { useTheme } from '../theme/theme'
import { OptionPanel } from './OptionPanel'
import { frameStyle, SelectFrame } from './SelectFrame'
import type { SelectProps } from './SelectProps'
import { useChoice } from './useChoice'

/** A heading that opens a list; the choice shows in the list alone. */
export function SelectMenu(props: SelectProps) {
  // No option has position -1, so by default nothing is marked. `selectedIndex` counts only while
  // `useChoice` holds no choice: with 2, position 2 is marked until a press on position 4 moves
  // the mark there.
  const { fixedPlaceholder = '', selectedIndex = -1, onSelect } = props
  const theme = useTheme(props.theme)
  const { options, closed, chosen, open, ...list } = useChoice(props, ({ value = '', position, label }) =>
    onSelect?.(value, position, label),
  )
  return (
    <SelectFrame
      theme={theme}
      select={props}
      label={fixedPlaceholder}
      open={open}
      closed={closed}
      onPress={list.show}
      panel={
        <OptionPanel
          theme={theme}
          visible={open}
          title={fixedPlaceholder}
          onHide={list.hide}
          centred
          options={options}
          isChosen={(_option, position) => position === (chosen?.position ?? selectedIndex)}
          onChoose={list.select}
          keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
        />
      }
    >
      <View style={frameStyle(closed, props.spacing)}>
        <View inline style={[box, props.style]}>
          <View style={{ flexShrink: 1, paddingRight: 20 }}>
            <Title theme={theme} spacing={null}>
              {fixedPlaceholder}
            </Title>
          </View>
          <View style={arrow}>
            <Svg
              theme={theme}
              image="icon-arrow"
              width={15}
              height={15}
              fill="#666"
              rotate={open ? -270 : -90}
            />
          </View>
        </View>
      </View>
    </SelectFrame>
  )
}

const box: ViewStyle = { alignItems: 'center' }
/**
 * Out of the flow: the padding of 20 beside the heading keeps the text clear of this icon, which
 * is 15 wide.
 */
const arrow: ViewStyle = { position: 'absolute', right: 0 }
