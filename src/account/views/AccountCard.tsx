import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Card } from '../../design_kit'

/** The white box around an entry of the account's lists. */
export const AccountCard = ({ style, children }: AccountCardProps) => (
  <Card variant="secondary" style={style}>
    {children}
  </Card>
)
type AccountCardProps = { style?: StyleProp<ViewStyle>; children: ReactNode }
