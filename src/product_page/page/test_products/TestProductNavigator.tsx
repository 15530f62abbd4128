import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Button, Option, Select, TextField, Title, Wrapper } from '../../../design_kit'
import { navigate } from '../../store/navigation'
import { usePageDispatch } from '../../store/usePageState'
import { scenarios } from './scenarios'

/** For developers: opens sample products for special cases. */
export function TestProductNavigator() {
  const dispatch = usePageDispatch()
  const [id, setId] = useState(scenarios[0]?.id ?? '')
  const [opn, setOpn] = useState<string>()

  function choose(label: string | number) {
    const scenario = scenarios.find((one) => one.label === label)
    setId(scenario?.id ?? '')
    setOpn(scenario?.opn ?? '')
  }
  return (
    <Wrapper style={white} contentContainerStyle={parts}>
      <Title spacing={null}>Navegar</Title>
      <Select size="md" onSelect={choose}>
        {scenarios.map(({ label, opn: partner }) => (
          <Option key={label} value={label} label={label} hint={partner} />
        ))}
      </Select>
      <TextField accessibilityLabel="Id de produto" hint="Id de produto" value={id} onChangeText={setId} />
      <TextField accessibilityLabel="OPN" hint="OPN" value={opn} onChangeText={setOpn} />
      <Button
        variant="primary"
        value="Navegar"
        onPress={() => dispatch(navigate('produto', { id, query: { opn } }))}
      />
    </Wrapper>
  )
}

const white = { backgroundColor: 'white' }
const parts: ViewStyle = { gap: 12, padding: 15 }
