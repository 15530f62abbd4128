/*
 * Puts a themed text into a tracked touchable: `look` goes to the text, the other props to the
 * touchable.
 */
import type { ViewStyle } from 'react-native'
import { TrackedTouchable, type TrackedTouchableProps } from './TrackedTouchable'
import { Typography, type TypographyProps } from './Typography'

/** A text to press. */
export const TextButton = ({ text, look, style, ...props }: TextButtonProps) => (
  <TrackedTouchable {...props} style={[area, style]}>
    <Typography {...look}>{text}</Typography>
  </TrackedTouchable>
)
type TextButtonProps = Omit<TrackedTouchableProps, 'children'> & {
  text: string
  look?: Pick<TypographyProps, 'preset' | 'color' | 'fontSize' | 'fontWeight'>
}

/**
 * A minimum rather than a fixed height, so larger text can still grow the button.
 */
const area: ViewStyle = { alignItems: 'center', justifyContent: 'center', minHeight: 44 }
