import type { StyleProp, ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { PushButton, type PushButtonLook } from '../../design_kit'
import { exploreColors } from '../exploreColors'

/** The feed's wide blue button. */
export const ExploreButton = ({ title = '<no title>', ...button }: ExploreButtonProps) => (
  <PushButton look={look} label={title} {...button} />
)
type ExploreButtonProps = { title?: string; style?: StyleProp<ViewStyle>; onPress?: () => void }

const look: PushButtonLook = {
  Text: ScalableText,
  text: { color: 'white', fontSize: 16, textAlign: 'center', fontFamily: 'arial' },
  box: {
    height: 48,
    borderRadius: 3,
    backgroundColor: exploreColors.blue,
    boxShadow: `0 3px 1px ${exploreColors.darkBlue}`,
  },
}
