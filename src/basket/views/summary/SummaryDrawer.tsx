import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { TurningArrow } from '../TurningArrow'

/** The footer of the basket. A handle expands it if there is more to show. */
export const SummaryDrawer = ({
  isExpandable,
  isOpen = false,
  onToggle,
  second,
  buttons,
  children,
}: SummaryDrawerProps) => (
  <View style={panel}>
    {isExpandable && (
      <LoadingWrapper
        accessibilityLabel="Resumo do pedido"
        aria-expanded={isOpen}
        onPress={onToggle}
        style={handle}
      >
        <TurningArrow isUp={!isOpen} />
      </LoadingWrapper>
    )}
    {children}
    {isExpandable && isOpen && second}
    <View style={foot}>{buttons}</View>
  </View>
)
type SummaryDrawerProps = {
  isExpandable: boolean
  isOpen?: boolean
  onToggle?: () => void
  /** Shown only while the drawer is open. */
  second?: ReactNode
  /** Shown at the bottom. */
  buttons?: ReactNode
  children: ReactNode
}

const panel: ViewStyle = {
  paddingHorizontal: 20,
  paddingTop: 8,
  backgroundColor: 'white',
  borderTopWidth: 1,
  borderTopColor: '#e5e5e5',
}
const foot: ViewStyle = { marginTop: 8 }
const handle: ViewStyle = { height: 32, marginTop: -8, alignItems: 'center', justifyContent: 'center' }
