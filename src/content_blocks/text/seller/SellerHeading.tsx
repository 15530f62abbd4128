/*
 * Draws a section's heading in large, strong text with room around it.
 */
import { Text } from '../../../design_kit'

export const SellerHeading = ({ children }: { children?: string }) => (
  <Text size="lg" strong style={{ marginVertical: 12 }}>
    {children}
  </Text>
)
