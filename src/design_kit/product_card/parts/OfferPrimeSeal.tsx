/*
 * Sets a short text before the subscription's icon in a GreySeal. The callers decide whether it
 * shows and pass the icon height for their brand.
 */
import { Svg } from '../../icons/Svg'
import { Text } from '../../primitives/Text'
import { spaceOf } from '../../theme/spacingStyle'
import { useTheme } from '../../theme/theme'
import type { ByBrand } from '../../tokens/byBrand'
import type { Level } from '../../tokens/sizes'
import { GreySeal } from './GreySeal'

/** Says that an offer for subscribers is included. */
export function OfferPrimeSeal({ width = 50, height, gap }: OfferPrimeSealProps) {
  // The inner padding depends on the brand, but the gap above is the caller's: xxs in the first
  // card and xs in the second.
  const theme = useTheme()
  const padding = spaceOf(theme, paddings[theme.brand])
  return (
    <GreySeal style={{ padding, marginTop: spaceOf(theme, gap) }}>
      <Text size="xxs" spacingRight="xxs">
        Inclui oferta
      </Text>
      <Svg image="icon-prime" width={width} height={height} title="Selo Dorer" />
    </GreySeal>
  )
}
type OfferPrimeSealProps = { width?: number; height: number; gap: Level }

/**
 * ByBrand asks for an entry per brand, so a new brand must be added here too.
 */
const paddings: ByBrand<Level> = { ovra: 'xs', teka: 'xxs', pilo: 'xxs', vrun: 'xxs' }
