/*
 * Shows the ivu text, with its highlight if it has one, beside a square icon in an InfoLine.
 */
import type { CardProps } from '../ProductCardProps'
import { Highlighted, InfoLine } from './InfoLine'

/** What the wallet pays back. */
export function WalletLine({ ivu, placeholder, iconSize }: WalletLineProps) {
  // A plain string is wrapped as text without a highlight; an object already has the shape that
  // Highlighted takes.
  const words = typeof ivu === 'string' ? { text: ivu } : ivu
  const icon = { image: 'icon-ivu', width: iconSize, height: iconSize, title: 'Ivu' }
  return (
    <InfoLine icon={icon} style={placeholder ? { minHeight: 20 } : { marginVertical: 3 }}>
      <Highlighted {...words} />
    </InfoLine>
  )
}
type WalletLineProps = Pick<CardProps, 'ivu' | 'placeholder'> & { iconSize: number }
