import { useState } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { Link, Svg, Text, Title, View } from '../../design_kit'
import { countdownTo } from './layetteRules'

/** The head of a baby's list: whose it is, how long it is until the birth, and how much the list holds. */
export function BabyLayetteHeader(props: BabyLayetteHeaderProps) {
  const { name, birthDate = '', itemCount, onEdit, onShare } = props
  const [now] = useState(() => Date.now())
  const countdown = countdownTo(birthDate, now)
  return (
    <View style={box}>
      <Title size="lg" spacing={null} numberOfLines={1}>
        Enxoval de {name}
      </Title>
      <View style={row}>
        {countdown && <Counter told={countdown} />}
        <Counter told={[itemCount, itemCount === 1 ? 'item no' : 'itens no', 'enxoval']} />
      </View>
      <View style={row}>
        <Way icon="icon-pencil" name="editar" onPress={onEdit} />
        <Way icon="icon-share" name="compartilhar" onPress={onShare} />
      </View>
    </View>
  )
}
export type BabyLayetteHeaderProps = {
  name: string
  /** As the form gives it, "dd/mm/aaaa". */
  birthDate?: string
  itemCount: number
  onEdit: () => void
  onShare: () => void
}

const Counter = ({ told: [figure, ...lines] }: { told: [number, ...string[]] }) => (
  <View style={[pair, { gap: 8 }]}>
    <Text size="xxl" strong style={number}>
      {figure}
    </Text>
    <View>
      {lines.map((line) => (
        <Text key={line} size="xs">
          {line}
        </Text>
      ))}
    </View>
  </View>
)

const Way = ({ icon, name, onPress }: { icon: string; name: string; onPress: () => void }) => (
  <View style={pair}>
    <Svg image={icon} width={22} height={22} title={name} />
    <Link onPress={onPress}>{name}</Link>
  </View>
)

const box: ViewStyle = { gap: 16, padding: 16, borderRadius: 8, backgroundColor: '#F5F5F5' }
const row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 12 }
const pair: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 4 }
const number: TextStyle = { fontSize: 36, lineHeight: 42 }
