/*
 * Shows an airplane and the word "internacional" in a GreySeal, for both generations of the card.
 */
import { Svg } from '../../icons/Svg'
import { Text } from '../../primitives/Text'
import { spaceOf } from '../../theme/spacingStyle'
import { useTheme } from '../../theme/theme'
import { GreySeal } from './GreySeal'

/**
 * Takes no props and makes no check of its own. The first card asks its brand's showsInternational
 * before drawing it, the second only the card's internationalStamp.
 */
export function InternationalSeal() {
  const theme = useTheme()
  const padding = spaceOf(theme, 'xxs')
  return (
    <GreySeal style={{ justifyContent: 'space-evenly', padding, marginTop: spaceOf(theme, 'xs') }}>
      <Svg image="icon-airplane" width={25} height={25} fill="primary" title="Selo Internacional" />
      <Text size="xs" spacingRight="xxs">
        internacional
      </Text>
    </GreySeal>
  )
}
