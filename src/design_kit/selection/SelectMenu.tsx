import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { View } from '../primitives/View'
import { Title } from '../text/Title'
import { useTheme } from '../theme/theme'
import { OptionPanel } from './OptionPanel'
import { frameStyle, SelectFrame } from './SelectFrame'
import type { SelectProps } from './SelectProps'
import { useChoice, type Choice } from './useChoice'

/** A heading that opens a list; the choice shows in the list alone. */
export function SelectMenu(props: SelectProps) {
  const { fixedPlaceholder = '', selectedIndex = -1, onSelect } = props
  const theme = useTheme(props.theme)
  const { options, closed, chosen, choose } = useChoice(props.children, props.disabled)
  const [open, setOpen] = useState(false)

  function select(choice: Choice) {
    setOpen(false)
    choose(choice)
    onSelect?.(choice.value ?? '', choice.position, choice.label)
  }
  return (
    <SelectFrame
      theme={theme}
      select={props}
      label={fixedPlaceholder}
      open={open}
      closed={closed}
      onPress={() => setOpen(true)}
      panel={
        <OptionPanel
          theme={theme}
          visible={open}
          title={fixedPlaceholder}
          onHide={() => setOpen(false)}
          centred
          options={options}
          isChosen={(_option, position) => position === (chosen?.position ?? selectedIndex)}
          onChoose={select}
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
const arrow: ViewStyle = { position: 'absolute', right: 0 }
