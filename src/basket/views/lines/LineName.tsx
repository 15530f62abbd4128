import { useWindowDimensions } from 'react-native'
import { Text } from '../../theme/Text'
import { usePrimeMark } from './PrimeMark'

/** A product's name. It gets one line instead of two below the subscription's logo, except on narrow phones. */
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
