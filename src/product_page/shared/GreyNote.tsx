import type { ViewStyle } from 'react-native'
import { BoxUI, Text } from '../../design_kit'

/** A note for the customer on a grey background. */
export const GreyNote = ({ children }: { children: string }) => (
  <BoxUI variant="simple" style={ownHeight}>
    <Text size="xs">{children}</Text>
  </BoxUI>
)

const ownHeight: ViewStyle = { flexBasis: 'auto' }
