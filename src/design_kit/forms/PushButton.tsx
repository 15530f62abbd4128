import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Loading } from '../feedback/Loading'
import { Touchable, type TouchableProps } from '../primitives/Touchable'

/** What every push button is made of; `Button` and those of the features only bring a look. */
export function PushButton({ look, label, isBusy, isDisabled, onPress, style, ...props }: PushButtonProps) {
  const { Area = Touchable, Text, box, text, spinner } = look
  const { before, after, ...area } = props
  return (
    <Area
      aria-busy={isBusy}
      aria-disabled={isDisabled && !area.href}
      {...area}
      onPress={isBusy || isDisabled ? undefined : onPress}
      style={[centred, box, style]}
    >
      {isBusy ? (
        <Loading color={spinner} />
      ) : (
        <>
          {before}
          {typeof label === 'string' ? <Text style={text}>{label}</Text> : label}
          {after}
        </>
      )}
    </Area>
  )
}
export type PushButtonProps = Omit<TouchableProps, 'children'> & {
  look: PushButtonLook
  label?: ReactNode
  /** A picture beside the label. */
  before?: ReactNode
  after?: ReactNode
  /** Shows a spinner alone, so that the button needs an `aria-label`. */
  isBusy?: boolean
  isDisabled?: boolean
}

export type PushButtonLook = {
  /** Writes the label, in the font and scaling of its feature. */
  Text: ComponentType<{ style?: StyleProp<TextStyle>; children: string }>
  text?: StyleProp<TextStyle>
  box?: StyleProp<ViewStyle>
  /** The spinner's colour. */
  spinner?: string
  /** Takes the press in place of the kit's `Touchable`. */
  Area?: ComponentType<TouchableProps>
}

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
