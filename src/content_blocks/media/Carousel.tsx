/*
 * Lays published pictures side by side in a horizontal scroll view, with an optional title above
 * and optional captions below them. The content comes from componentData or, without it, from the
 * items and title props, and its text fields decide the number of pictures per screen, the white
 * background and the captions. From that number follow the width of a card, the pictures that are
 * drawn at once and the size of the captions. ItemTitle draws a caption within the card's width.
 */
import { useDeferredValue } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import {
  commonStyles,
  isTrue,
  PublicationLabel,
  textsOf,
  type BlockProps,
  type PublishedItem,
} from '../../content_engine'
import { Touchable } from '../../design_kit'
import { raised } from '../../platform/raised'
import { screenWidth } from '../../platform/screenSize'
import { wholeWordSize } from '../parts/wholeWordSize'
import { ZembaTitle } from '../text/ZembaTitle'
import { PublishedPicture } from './pictures/PublishedPicture'

/** A row of published pictures, of which a published number fits on the screen. */
export function Carousel(props: CarouselProps) {
  const { configs, containerStyle = { padding: 5 }, onPress, viewType, hotsite, items, title, theme } = props
  const { componentData, publicationData = hotsite } = props
  // componentData wins as a whole: where it is given, the items and title props are ignored, even
  // if it has no children.
  const component: PublishedItem = componentData ?? { children: items ?? undefined, componentTitle: title }
  const { children, ignoreScrollbar = false } = component
  // Pictures that are out of sight at first load after the page has been drawn. Their cards don't wait, since the
  // highest one sets the row's height.
  const drawsAll = useDeferredValue(true, false)
  // Without children the label and the title are left out too. This return has to stay below the
  // deferred value, since hooks must run in the same order on each render.
  if (!children?.length) return null
  // A missing, zero or non-numeric itemsToShowMobile ends up as the default count.
  const { componentTitle, itemsToShowMobile, whiteBackground = 'sim', ...look } = textsOf(component)
  // By default a part of the next picture shows.
  const count = Number(itemsToShowMobile) || 2.75
  // On a screen 400 wide, a count of 2 gives 200 - 0 = 200, and a count of 4 gives 100 - 10 = 90.
  const width = screenWidth() / count - (5 * count - 10)
  // This is either a style or false, so it serves both as an entry in style arrays and as a
  // condition.
  const white = whiteBackground === 'sim' && { backgroundColor: 'white' }
  // The style may be a nested list, so it is flattened before it is read. The default style sets
  // only padding, not paddingRight, so the spacer after the last card is then 10 wide.
  const { paddingRight = 10 } = StyleSheet.flatten(containerStyle)
  return (
    <>
      <PublicationLabel configs={configs} publication={publicationData} />
      {componentTitle && <ZembaTitle theme={theme}>{componentTitle}</ZembaTitle>}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={!isTrue(ignoreScrollbar)}
        contentContainerStyle={containerStyle}
      >
        {children.filter(Boolean).map((item, index) => {
          const caption = look.showTitles === 'sim' ? textsOf(item).title : undefined
          // With a count of 2.75 the pictures 0, 1 and 2 are drawn at once, and those from index 3
          // on wait until drawsAll turns true.
          const card = (
            <View style={[body, { width }, white, white && viewType === 'card-carousel' && raisedCard]}>
              <View style={[{ margin: 5 }, white]}>
                <PublishedPicture
                  item={item}
                  caption={caption}
                  width={width}
                  usual={1}
                  isAwaited={!drawsAll && index >= count}
                />
              </View>
              {caption && (
                <ItemTitle
                  title={caption}
                  count={count}
                  width={width}
                  fontStyle={look.fontStyle as TextStyle['fontWeight']}
                  color={theme === 'black' && !white ? 'white' : undefined}
                />
              )}
            </View>
          )
          // The index keeps keys apart where the same _id occurs twice or is missing.
          const key = `${item._id}${index}`
          return onPress ? (
            <Touchable
              key={key}
              onPress={() => onPress(item)}
              style={[commonStyles.componentShape(), white, { width, margin: 5 }]}
            >
              {card}
            </Touchable>
          ) : (
            <View key={key} style={{ margin: 5 }}>
              {card}
            </View>
          )
        })}
        <View style={{ width: paddingRight as number }} />
      </ScrollView>
    </>
  )
}
type CarouselProps = BlockProps & {
  containerStyle?: StyleProp<ViewStyle>
  /** "card-carousel" raises each picture. */
  viewType?: string
  /** Pictures, title and publication, where there is no component that holds them. */
  items?: PublishedItem[] | null
  title?: string
  hotsite?: BlockProps['publicationData']
}

type ItemTitleProps = {
  title: string
  count: number
  width: number
  fontStyle?: TextStyle['fontWeight']
  color?: string
}

function ItemTitle({ title, count, width, fontStyle = 'normal', color }: ItemTitleProps) {
  const fontSize = wholeWordSize(title, width, count > 4 ? 12 : 14)
  // With more than four pictures to a screen, a title such as "Eletrodomésticos", 16 letters
  // without a space, is held to one line. With four or fewer it may take two.
  const isLongWord = title.length > 12 && !title.includes(' ')
  return (
    <Text
      numberOfLines={count > 4 && isLongWord ? 1 : 2}
      style={[titleText, { fontSize, fontWeight: fontStyle, color }]}
    >
      {title}
    </Text>
  )
}

const titleText: TextStyle = { textAlign: 'center', marginBottom: 5 }
const body: ViewStyle = { alignItems: 'center', justifyContent: 'flex-start' }
const raisedCard: ViewStyle = { borderRadius: 5, marginRight: 10, marginVertical: 10, ...raised(5) }
