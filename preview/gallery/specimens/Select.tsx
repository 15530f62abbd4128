/*
 * Shows the select in its modes and states. Most of the specimens go through Reporting, which
 * passes its props on and prints below the select what onSelect was told, so a choice can be
 * checked by eye. The last specimen uses Select directly, as it is there for its looks.
 */
import { Option, Select, Text, View, type SelectProps } from '../../../src/design_kit'
import { useState } from 'react'
import type { Specimens } from '../specimen'

/**
 * Each name serves as key, value and label at once, so the names must differ. 'Brisa Hatch' is the
 * one shown disabled.
 */
const models = [
  'Aurora 1.0',
  'Aurora 1.6 Flex',
  'Brisa Sedan',
  'Brisa Hatch',
  'Capivara 4x4',
  'Duna Cabine Dupla',
]
/**
 * The second entry is both the option's value and part of its picture's path, as in
 * /pictures/phone/444b57.svg. Positions count too: index 1 starts selected and index 2 has the
 * hint.
 */
const colours = [
  ['Azul', '2f6fd0'],
  ['Grafite', '444b57'],
  ['Vermelho', 'c8312b'],
] as const

export const specimens: Specimens = {
  'with a search': (
    <Reporting
      mode="custom"
      size="lg"
      placeholderText="Escolha o modelo"
      autocomplete
      autoCompletePlaceholder="Digite o modelo"
      hint="O modelo está no documento do veículo"
    >
      {models.map((model) => (
        <Option key={model} value={model} label={model} disabled={model === 'Brisa Hatch'} />
      ))}
    </Reporting>
  ),
  'of pictures': (
    <Reporting mode="image" placeholderText="Cor" hint={null}>
      {colours.map(([name, ink], index) => (
        <Option
          key={name}
          value={ink}
          label={name}
          image={`/pictures/phone/${ink}.svg`}
          hint={index === 2 ? 'últimas unidades' : undefined}
          isSelected={index === 1}
        />
      ))}
    </Reporting>
  ),
  'menu, picker': (
    <>
      <Reporting mode="menu" fixedPlaceholder="Mais vendidos da semana" selectedIndex={0} hint={null}>
        {['Celulares', 'TVs', 'Geladeiras'].map((name) => (
          <Option key={name} value={name} label={name} />
        ))}
      </Reporting>
      <Reporting>
        {['Produção', 'Homologação'].map((name) => (
          <Option key={name} value={name} label={name} />
        ))}
      </Reporting>
    </>
  ),
  'error, info, disabled': (
    <>
      {(['error', 'info'] as const).map((variant) => (
        <Select
          key={variant}
          mode="custom"
          variant={variant}
          placeholderText="Tamanho"
          hint="Escolha um tamanho"
        >
          <Option value="m" label="Médio" />
        </Select>
      ))}
      <Select mode="custom" placeholderText="Voltagem" disabled hint={null}>
        <Option value={110} label="110 V" />
      </Select>
      <Select mode="menu" fixedPlaceholder="Sem opções" hint={null} />
    </>
  ),
}

/**
 * Takes all arguments of onSelect, however many, and joins them: 'Azul' and 0 would read 'Azul ·
 * 0', while null or undefined leaves an empty place. Its onSelect stands after the spread, so one
 * passed in props is never called.
 */
function Reporting(props: SelectProps) {
  const [told, setTold] = useState('')
  return (
    <View style={{ marginBottom: 8 }}>
      <Select {...props} onSelect={(...choice) => setTold(choice.join(' · '))} />
      <Text size="xxs" color="medium">
        {told}
      </Text>
    </View>
  )
}
