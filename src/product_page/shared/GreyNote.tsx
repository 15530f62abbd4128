import type { ViewStyle } from 'react-native'
import { BoxUI, Text } from '../../design_kit'

/** What the customer should know beforehand, on a grey ground. */
export const GreyNote = ({ children }: { children: string }) => (
  <BoxUI variant="simple" style={ownHeight}>
    <Text size="xs">{children}</Text>
  </BoxUI>
)

const ownHeight: ViewStyle = { flexBasis: 'auto' }
