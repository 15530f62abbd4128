/*
 * Assembles a section from a card, a title, a body that can take presses and a footer. The footer
 * appears only when there is an action to run, so an actionTitle without onActionPress shows
 * nothing.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { getTextStyled } from '../core/formats'
import { BrandCard } from './BrandCard'
import { CardFooterAction } from './CardFooterAction'
import { CardTitle } from './CardTitle'
import { PressableBody } from './PressableBody'

/** A section as a card with its title inside and an action at its foot. */
export function CardContainer(props: CardContainerProps) {
  const { title, delay, ignoreStyle, style, onBodyPress, onActionPress, actionTitle, children } = props
  // No brand is passed on, so BrandCard uses its default look. With ignoreStyle it also discards
  // the side margins set here, and the card takes the full width.
  return (
    <BrandCard delay={delay} ignoreStyle={ignoreStyle} style={[card, style]}>
      <CardTitle title={getTextStyled(title)} />
      <PressableBody onPress={onBodyPress}>{children}</PressableBody>
      {onActionPress && (
        <CardFooterAction title={actionTitle} onPress={onActionPress} ignoreStyle={ignoreStyle} />
      )}
    </BrandCard>
  )
}
export type CardContainerProps = {
  title?: string
  delay?: number
  ignoreStyle?: boolean
  style?: StyleProp<ViewStyle>
  onBodyPress?: () => void
  actionTitle?: string
  onActionPress?: () => void
  children?: ReactNode
}

const card: ViewStyle = { flex: 1, marginHorizontal: 12 }
