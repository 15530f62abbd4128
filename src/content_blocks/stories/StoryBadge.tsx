import { View, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Svg } from '../../design_kit'

/** The brand's sign on a white disc: it is the shop that tells the story. */
export const StoryBadge = ({ size }: { size: number }) => (
  <View style={[disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <Svg image="icon-brand" width={size * 0.6} height={size * 0.6} fill={BrandManager.colors.primary} />
  </View>
)

const disc: ViewStyle = { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' }
