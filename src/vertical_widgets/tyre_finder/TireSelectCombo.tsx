import { useEffect, useState } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { createRunner } from '../../core/loading'
import { Button, Option, Select, Text, View } from '../../design_kit'
import { showAlert } from '../../platform/alert'
import { automotiveTrueSearch, tyreListing } from '../vehicles/tyreListing'
import { getTireArray, measures, pickerValues, type Measure, type Measured } from './measures'
import { MeasuredTyre } from './MeasuredTyre'

/** Finds tyres by width, profile and rim. */
export function TireSelectCombo({ redirect }: { redirect: (path: string) => void }) {
  const [chosen, setChosen] = useState<Measured>({})
  const [lastChanged, setLastChanged] = useState<Measure>()
  const [isSearching, setSearching] = useState(false)
  const [searches] = useState(() => createRunner(setSearching))
  useEffect(() => searches.cancel, [searches])

  const open = (keys?: Measure[]) => {
    const path = tyreListing(getTireArray(chosen, keys))
    if (path) redirect(path)
  }
  async function submit() {
    if (!chosen.diameter)
      return showAlert('Filtro inválido', 'Por favor preencha o campo de aro', [
        { text: 'Ok', style: 'cancel' },
      ])
    const { isCurrent, write } = searches.begin()
    write(true)
    const hasTyres = await automotiveTrueSearch(getTireArray(chosen))
    if (!isCurrent()) return
    write(false)
    if (hasTyres) return open()
    showAlert(
      'Não foram encontrados pneus com essa combinação de medidas',
      `Deseja procurar pelo aro ${chosen.diameter}?`,
      [
        { text: 'Cancelar', style: 'cancel' },
        { text: 'Sim, procurar por aro', onPress: () => open(['diameter']) },
      ],
      { cancelable: false },
    )
  }
  return (
    <View style={{ padding: 10 }}>
      <MeasuredTyre chosen={chosen} lastChanged={lastChanged} />
      <View inline style={{ columnGap: 5 }}>
        {measures.map(({ key, name, values }) => (
          <View key={key} style={{ flex: 1 }}>
            <Text strong textAlign="center" style={label}>
              {name}
            </Text>
            <Select
              disabled={isSearching}
              onSelect={(value) => {
                setChosen({ ...chosen, [key]: String(value) })
                setLastChanged(key)
              }}
            >
              {pickerValues(values).map((value) => (
                <Option
                  key={value}
                  value={value}
                  label={value || '--'}
                  isSelected={value === (chosen[key] ?? '')}
                />
              ))}
            </Select>
          </View>
        ))}
      </View>
      <Button
        variant="primary"
        fullWidth
        value="Encontre seu pneu"
        loading={isSearching}
        onPress={submit}
        style={button}
      />
    </View>
  )
}

const label: TextStyle = { marginBottom: 5, color: '#666', fontSize: 15 }
const button: ViewStyle = { marginTop: 15 }
