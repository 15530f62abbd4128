import { ScalableText } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { PushButton } from '../../design_kit'

/** A button that fills its box. */
export function TutorialButton(props: TutorialButtonProps) {
  const { title, color: backgroundColor = BrandManager.colors.primary, fontSize = 16, onPress } = props
  return (
    <PushButton
      look={{
        Text: ScalableText,
        text: { margin: 10, color: 'white', fontSize, textAlign: 'center' },
        box: { flex: 1, backgroundColor },
      }}
      label={title}
      onPress={onPress}
    />
  )
}
type TutorialButtonProps = { title: string; color?: string; fontSize?: number; onPress: () => void }
