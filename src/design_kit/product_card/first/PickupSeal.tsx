/*
 * Fills a GreySeal with an icon and a short text, both worded by the theme's productCard.pickup.
 * InfoColumn decides whether it appears.
 */
import { Svg } from '../../icons/Svg'
import { Text } from '../../primitives/Text'
import { spaceOf } from '../../theme/spacingStyle'
import { useTheme } from '../../theme/theme'
import { GreySeal } from '../parts/GreySeal'

/** Says that the product can be picked up or received today. */
export function PickupSeal() {
  // The whole theme object is kept because spaceOf takes it as an argument. The maxWidth of 175
  // below replaces the 140 that GreySeal sets by itself.
  const theme = useTheme()
  return (
    <GreySeal
      style={{ maxWidth: 175, padding: 10, marginTop: spaceOf(theme, 'xxs'), justifyContent: 'center' }}
    >
      <Svg
        image="icon-pickup-store"
        width={20}
        height={17}
        fill="primary"
        title={`Selo ${theme.looks.productCard.pickup} hoje`}
      />
      <Text size="xxs" strong color="primary" spacingLeft="xxs">
        {theme.looks.productCard.pickup} <Text size="xxs">hoje!</Text>
      </Text>
    </GreySeal>
  )
}
