import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import {
  Button,
  InputMask,
  Label,
  Option,
  Radio,
  RadioGroup,
  Select,
  Text,
  TextField,
  Title,
  View,
} from '../../design_kit'
import {
  babyGenders,
  formatResponse,
  validateFields,
  type LayetteAnswers,
  type LayetteHints,
} from './layetteRules'

const visibilities = [
  ['pública', '(visível para qualquer pessoa)'],
  ['privada', '(visível apenas para você)'],
]

/** Creates a list of what an expected baby needs. */
export function BabyLayetteForm({ onPress }: BabyLayetteFormProps) {
  const [answers, setAnswers] = useState<LayetteAnswers>({
    babyName: '',
    babyGender: '',
    babyPredictedBirthDate: '',
    visibilityPublic: true,
  })
  const [hints, setHints] = useState<LayetteHints>()
  const change = (changes: Partial<LayetteAnswers>) => setAnswers((now) => ({ ...now, ...changes }))
  const verdictOn = (name: keyof LayetteAnswers) => ({
    hint: hints?.[name] ?? null,
    variant: hints?.[name] ? ('error' as const) : ('default' as const),
  })
  function create() {
    const found = validateFields(answers)
    setHints(found)
    if (!found) onPress(formatResponse(answers))
  }
  return (
    <View style={form}>
      <Title size="md" spacing={null}>
        criar enxoval
      </Title>
      <Text size="sm" strong>
        dados do bebê
      </Text>
      <View>
        <Label>nome do bebê</Label>
        <TextField
          accessibilityLabel="nome do bebê"
          value={answers.babyName}
          onChangeText={(babyName) => change({ babyName })}
          {...verdictOn('babyName')}
        />
      </View>
      <View>
        <Label>gênero</Label>
        <Select
          mode="custom"
          placeholderText="selecione o gênero"
          onSelect={(chosen) => change({ babyGender: String(chosen) })}
          {...verdictOn('babyGender')}
        >
          {babyGenders.map((gender) => (
            <Option key={gender} value={gender} label={gender} isSelected={gender === answers.babyGender} />
          ))}
        </Select>
      </View>
      <View>
        <Label>data prevista de nascimento</Label>
        <InputMask
          accessibilityLabel="data prevista de nascimento"
          mask="00/00/0000"
          keyboardType="numeric"
          cleanButton
          placeholder="dd/mm/aaaa"
          value={answers.babyPredictedBirthDate}
          onChangeText={(babyPredictedBirthDate) => change({ babyPredictedBirthDate })}
          {...verdictOn('babyPredictedBirthDate')}
        />
      </View>
      <Text size="sm" strong>
        visibilidade do enxoval
      </Text>
      <RadioGroup onSelect={(index) => change({ visibilityPublic: index === 0 })}>
        {visibilities.map(([name, meaning]) => (
          <Radio key={name}>
            <Text size="sm">
              {name}{' '}
              <Text size="sm" color="medium">
                {meaning}
              </Text>
            </Text>
          </Radio>
        ))}
      </RadioGroup>
      <Button variant="primary" fullWidth value="criar meu enxoval" onPress={create} />
    </View>
  )
}
type BabyLayetteFormProps = { onPress: (list: ReturnType<typeof formatResponse>) => void }

const form: ViewStyle = { gap: 16, padding: 16, backgroundColor: 'white' }
