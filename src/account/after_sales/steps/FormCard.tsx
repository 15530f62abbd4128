import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { AccountCard } from '../../views/AccountCard'

/** A card of the form, with its steps one below the other. */
export const FormCard = ({ children }: { children: ReactNode }) => (
  <AccountCard style={card}>{children}</AccountCard>
)

const card: ViewStyle = { flexBasis: 'auto', padding: 16, gap: 16, borderRadius: 4 }
