import { useState } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { Link, Svg, Text, Touchable, View } from '../../design_kit'
import { OptionSearch } from './OptionSearch'

/** A row with the chosen value. A press opens the list. */
export function VehicleField(props: VehicleFieldProps) {
  const { name, value, options, choose, retry, isClosed, isLast } = props
  const [isOpen, setOpen] = useState(false)
  return (
    <View style={!isLast && rule}>
      <Touchable
        accessibilityRole="combobox"
        aria-label={value ? `${name}: ${value}` : name}
        aria-disabled={isClosed}
        onPress={isClosed ? undefined : () => setOpen(true)}
      >
        <View inline style={[row, isClosed && { opacity: 0.5 }]}>
          <Text numberOfLines={1} style={label}>
            {value ?? name}
          </Text>
          <Svg image="icon-down" width={16} height={16} fill="#666" />
        </View>
      </Touchable>
      {retry && <Link onPress={retry}>Não foi possível carregar. Tentar novamente</Link>}
      <OptionSearch
        name={name}
        visible={isOpen}
        options={options}
        onHide={() => setOpen(false)}
        onChoose={(option) => {
          choose(option)
          setOpen(false)
        }}
      />
    </View>
  )
}
type VehicleFieldProps = {
  name: string
  value?: string
  options: string[]
  choose: (value: string) => void
  /** Loads the list again where that failed. */
  retry: (() => void) | false
  /** There is nothing to choose from, or a search for the choice is under way. */
  isClosed: boolean
  isLast: boolean
}

const rule: ViewStyle = { borderBottomWidth: 1, borderBottomColor: '#e8e5e5' }
const row: ViewStyle = { height: 40, alignItems: 'center' }
const label: TextStyle = { flex: 1, fontSize: 15, fontWeight: '300' }
