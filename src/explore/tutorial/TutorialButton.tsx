import { Pressable, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { BrandManager } from '../../core/brand'

/** A button that fills its box. */
export const TutorialButton = (props: TutorialButtonProps) => {
  const { title, color = BrandManager.colors.primary, fontSize = 16, onPress } = props
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[face, { backgroundColor: color }]}>
      <ScalableText style={{ margin: 10, color: 'white', fontSize, textAlign: 'center' }}>
        {title}
      </ScalableText>
    </Pressable>
  )
}
type TutorialButtonProps = { title: string; color?: string; fontSize?: number; onPress: () => void }

const face: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
