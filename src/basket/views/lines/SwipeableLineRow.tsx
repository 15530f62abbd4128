import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg, SwipeRow } from '../../../design_kit'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { Text } from '../../theme/Text'

/** A line that can be dragged aside, to save its product for later or to remove it. */
export function SwipeableLineRow({ index, isWaiting, children, ...actions }: SwipeableLineRowProps) {
  const { onRemove, onFavorite } = actions
  const { favoriteButton, removeButton } = useBasketTheme()
  const { moveToFavourite, removeProduct } = getLocale()
  return (
    <SwipeRow
      left={{ ...button('icon-heart', moveToFavourite, favoriteButton), onPress: onFavorite }}
      right={{ ...button('icon-trash', removeProduct, removeButton), onPress: onRemove }}
      isLocked={isWaiting}
      bounces={index === 0}
      style={row}
    >
      {/* An opaque background, so that the buttons behind stay hidden while the line fades in. */}
      <View style={cover}>
        <View style={isWaiting && waiting}>{children}</View>
      </View>
    </SwipeRow>
  )
}
type SwipeableLineRowProps = {
  index: number
  onRemove: () => void
  onFavorite: () => void
  /** A change that the customer made to the line is being sent. */
  isWaiting?: boolean
  children: ReactNode
}

const button = (image: string, words: string, { color, backgroundColor }: ButtonLook) => ({
  backgroundColor,
  content: (
    <>
      <Svg image={image} width={24} height={24} fill={color} />
      <Text style={[label, { color }]}>{words}</Text>
    </>
  ),
})
type ButtonLook = { color: string; backgroundColor: string }

const cover: ViewStyle = { backgroundColor: 'white' }
const waiting: ViewStyle = { opacity: 0.6, pointerEvents: 'none' }
const row: ViewStyle = { marginBottom: 10 }
const label: TextStyle = { width: 80, marginTop: 6, fontSize: 12, lineHeight: 15, textAlign: 'center' }
