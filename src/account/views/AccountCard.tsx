import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Card } from '../../design_kit'

/** The white box around an entry of the account's lists. */
export const AccountCard = ({ name, style, children }: AccountCardProps) => (
  <Card variant="secondary" role={name ? 'group' : undefined} aria-label={name} style={style}>
    {children}
  </Card>
)
type AccountCardProps = {
  /** Tells cards of the same kind apart, for screen readers. */
  name?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}
