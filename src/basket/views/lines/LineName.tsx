import { useWindowDimensions } from 'react-native'
import { Text } from '../../theme/Text'
import { usePrimeMark } from './PrimeMark'

/** A product's name. On all but narrow phones it is cut shorter where the subscription's mark stands over it. */
export function LineName({ isPrime, color, children }: LineNameProps) {
  const isMarked = Boolean(usePrimeMark()) && isPrime
  const isNarrow = useWindowDimensions().width < 360
  return (
    <Text numberOfLines={isMarked && !isNarrow ? 1 : 2} style={{ fontSize: 15, lineHeight: 20, color }}>
      {children}
    </Text>
  )
}
type LineNameProps = { isPrime?: boolean; color: string; children?: string }
