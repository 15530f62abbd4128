import { Text } from '../../design_kit'

const red = { color: '#da1e28' }

/** The name of a variation type, with the chosen value. */
export function VariationLabel({ type, value, isUnavailable }: VariationLabelProps) {
  if (isUnavailable) return <Text style={red}>{`${type} ${value} indisponível`}</Text>
  return (
    <Text>
      {type}: {value ? <Text strong>{value}</Text> : <Text style={red}>Selecione uma opção</Text>}
    </Text>
  )
}
type VariationLabelProps = { type: string; value?: string; isUnavailable?: boolean }
