import { Text } from '../../theme/Text'
import { usePrimeMark } from './PrimeMark'

/** A product's name. It is cut shorter where the subscription's mark stands over it. */
export function LineName({ isPrime, color, children }: LineNameProps) {
  const isMarked = Boolean(usePrimeMark()) && isPrime
  return (
    <Text numberOfLines={isMarked ? 1 : 2} style={{ fontSize: 15, lineHeight: 20, color }}>
      {children}
    </Text>
  )
}
type LineNameProps = { isPrime?: boolean; color: string; children?: string }
