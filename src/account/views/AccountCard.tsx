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
  /** What it speaks of, where there are several of a kind. */
  name?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}
