import type { ViewStyle } from 'react-native'
import { Text, View } from '../../design_kit'
import type { ReviewStatistics } from '../store/entities/reviewRecord'
import { Stars } from './Stars'
import { starRows } from './reviewNumbers'

/** How often each number of stars was given, as bars with their counts. */
export const StarBars = ({ stats, inWords = false }: StarBarsProps) => (
  <View style={{ gap: 8 }}>
    {starRows(stats).map(({ stars, count, percent }) => (
      <View key={stars} inline style={row}>
        <View style={{ width: 80 }}>
          {inWords ? (
            <Text size="xs">{`${stars} ${stars === 1 ? 'estrela' : 'estrelas'}`}</Text>
          ) : (
            <Stars average={stars} />
          )}
        </View>
        <View style={bar}>
          <View style={[fill, { width: `${inWords ? Math.ceil(percent) : percent}%` }]} />
        </View>
        <Text size="xs" textAlign="right" style={{ minWidth: 30 }}>
          {count}
        </Text>
      </View>
    ))}
  </View>
)
type StarBarsProps = { stats: ReviewStatistics; inWords?: boolean }

const row: ViewStyle = { alignItems: 'center', gap: 8 }
const bar: ViewStyle = {
  flex: 1,
  height: 10,
  borderRadius: 5,
  overflow: 'hidden',
  backgroundColor: '#e6e6e6',
}
const fill: ViewStyle = { height: '100%', backgroundColor: '#f2c831' }
