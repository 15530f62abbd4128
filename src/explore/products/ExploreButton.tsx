import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { Touchable } from '../../design_kit'
import { exploreColors } from '../exploreColors'

/** The feed's wide blue button. */
export const ExploreButton = ({ title = '<no title>', style, onPress }: ExploreButtonProps) => (
  <Touchable onPress={onPress} style={[face, style]}>
    <ScalableText style={label}>{title}</ScalableText>
  </Touchable>
)
type ExploreButtonProps = { title?: string; style?: StyleProp<ViewStyle>; onPress?: () => void }

const face: ViewStyle = {
  height: 48,
  borderRadius: 3,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: exploreColors.blue,
  boxShadow: `0 3px 1px ${exploreColors.darkBlue}`,
}
const label: TextStyle = { color: 'white', fontSize: 16, textAlign: 'center', fontFamily: 'arial' }
