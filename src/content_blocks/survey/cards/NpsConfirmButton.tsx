/*
 * Draws the survey's filled button, alone or at half width for a pair. Both forms share one look,
 * and the colours and sizes are read from the brand on each render.
 */
import type { ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { PushButton } from '../../../design_kit'

/** A white button in the brand's colour. */
export function NpsConfirmButton({ text, disabled, ...button }: NpsConfirmButtonProps) {
  const { colors, font } = BrandManager
  const words = { color: colors.primary, fontSize: font.size.lg, textAlign: 'center' } as const
  return (
    <PushButton
      look={{ Text, box, text: words }}
      label={text}
      aria-label={text}
      isDisabled={disabled}
      {...button}
    />
  )
}
/**
 * `onPress` and `style` are not named in the component: they reach the button through the spread.
 */
type NpsConfirmButtonProps = { text: string; disabled?: boolean; onPress: () => void; style?: ViewStyle }

/** The same where two stand in a row. */
export const NpsReviewButton = (props: Omit<NpsConfirmButtonProps, 'style'>) => (
  <NpsConfirmButton {...props} style={half} />
)

const box: ViewStyle = {
  width: '90%',
  height: 50,
  borderRadius: 5,
  overflow: 'hidden',
  backgroundColor: 'white',
}
/**
 * Two of them take 90% of the row and 20 points of margins, which fits any row of at least 200
 * points.
 */
const half: ViewStyle = { width: '45%', marginHorizontal: 5 }
