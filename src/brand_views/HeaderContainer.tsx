/*
 * Lays out a section as a header line above a body. `HeaderContainer` hands its whole props to
 * `Header`, which picks out the title and action, and keeps for itself what concerns the body. The
 * header's action and the body have separate press handlers and sit side by side in the tree, so
 * neither press passes through the other. Margins and the action's colour come from a table by
 * brand, font sizes from `BrandManager`.
 */
import type { ReactNode } from 'react'
import {
  Image,
  Pressable,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { BrandManager, type BrandKey } from '../core/brand'
import { getTextStyled } from '../core/formats'
import { BrandCard } from './BrandCard'
import { PressableBody } from './PressableBody'
import { ScalableText } from './ScalableText'
import { Text } from './Text'

const brandLooks: Record<BrandKey, { margin: number; action: string }> = {
  ovra: { margin: 10, action: '#000' },
  teka: { margin: 10, action: '#1DAEEC' },
  pilo: { margin: 18, action: '#6E00D6' },
  vrun: { margin: 10, action: '#000' },
}

/** A section under a header line with its title and an action. */
export function HeaderContainer(props: HeaderContainerProps) {
  const {
    innerContainerType,
    backgroundColor = 'white',
    cardElevated,
    style,
    onBodyPress,
    onLayout,
    children,
  } = props
  // `style` lands on the card in one branch and on the pressable box in the other;
  // `backgroundColor` is used only by the card.
  return (
    <View style={{ flex: 1 }} onLayout={onLayout}>
      <Header {...props} />
      {innerContainerType === 'card' ? (
        <PressableBody onPress={onBodyPress}>
          <BrandCard brand={BrandManager.brand} elevation={cardElevated} style={[{ backgroundColor }, style]}>
            {children}
          </BrandCard>
        </PressableBody>
      ) : (
        <PressableBody onPress={onBodyPress} style={style}>
          <View>{children}</View>
        </PressableBody>
      )}
    </View>
  )
}
export type HeaderContainerProps = HeaderProps & {
  onBodyPress?: () => void
  backgroundColor?: string
  onLayout?: (event: LayoutChangeEvent) => void
  /**
   * The `string & {}` part lets any string through while editors still suggest 'card'. Any value
   * but 'card' gives the plain body.
   */
  innerContainerType?: 'card' | (string & {})
  cardElevated?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

function Header(props: HeaderProps) {
  const { title, titleStyle, titleAsImage, actionTitle, actionStyle, onActionPress, actionImage } = props
  const { margin, action } = brandLooks[BrandManager.brand]
  const { size } = BrandManager.font
  // Needed for a picture too, where it becomes the accessibility label.
  const label = getTextStyled(title)
  // A picture wins over the text, and an empty label draws no title. `titleStyle` comes after
  // `size.lg`, so a font size in it is the one that `ScalableText` scales. With an action the
  // title drops its right margin, as the action box brings its own: in pilo 18 stands left of the
  // title and 18 right of the action.
  return (
    <View style={header}>
      {titleAsImage ? (
        <Image
          source={{ uri: titleAsImage }}
          resizeMode="contain"
          style={titleImage}
          accessibilityLabel={label}
        />
      ) : (
        !!label && (
          <ScalableText
            accessibilityRole="header"
            numberOfLines={2}
            style={[
              titleText,
              { fontSize: size.lg, marginLeft: margin, marginRight: onActionPress ? 0 : margin },
              titleStyle,
            ]}
          >
            {label}
          </ScalableText>
        )
      )}
      {onActionPress && (
        <View style={[actionBox, { marginRight: margin }, actionStyle]}>
          <Pressable
            onPress={onActionPress}
            accessibilityRole="button"
            accessibilityLabel={actionTitle}
            hitSlop={10}
          >
            {actionImage ? (
              <Image source={actionImage} resizeMode="contain" style={actionPicture} />
            ) : (
              <Text style={{ color: action, fontSize: size.md }}>{actionTitle}</Text>
            )}
          </Pressable>
        </View>
      )}
    </View>
  )
}
type HeaderProps = {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  titleAsImage?: string
  actionTitle?: string
  actionStyle?: StyleProp<ViewStyle>
  onActionPress?: () => void
  actionImage?: ImageSourcePropType
}

const header: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginVertical: 8 }
const titleImage: ImageStyle = { height: 40, width: '50%', marginLeft: 12 }
const titleText: TextStyle = { flex: 1, color: 'black', fontWeight: 'bold' }
/**
 * The automatic margin keeps the action at the right edge even when no title fills the line.
 */
const actionBox: ViewStyle = { marginLeft: 'auto', paddingLeft: 6 }
const actionPicture: ImageStyle = { width: 32, height: 32, margin: 12, marginRight: 6 }
