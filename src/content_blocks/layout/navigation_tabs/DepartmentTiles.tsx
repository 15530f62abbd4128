/*
 * Lays departments out as tiles, each a pressable picture with its name below. The same component
 * serves the short list and the panel, which differ only in the items and handler they pass.
 */
import { Image, type ImageStyle, type ViewStyle } from 'react-native'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { getImageURL } from '../../../core/formats'
import { Col, Grid, Text, Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { wholeWordSize } from '../../parts/wholeWordSize'
import { inBrandCase } from './inBrandCase'

/** Departments as pictures with their names, three in a row. */
export function DepartmentTiles({ items, bordered, onPress }: DepartmentTilesProps) {
  // Without a border this is false, which a style list ignores.
  const border = bordered && { borderWidth: 1, borderColor: BrandManager.colors.lightGray }
  return (
    <Grid distribution="center">
      {items.map((item, index) => {
        const { alternateText: name } = textsOf(item)
        // The label follows the brand's case, while the accessibility label keeps the name as
        // published.
        const label = inBrandCase(name) ?? ''
        // The index keeps keys apart when two departments share a name or have none. The font size
        // is fitted to a third of the screen less 44 points, so on a screen of 360 points a word
        // has about 105.
        return (
          <Col
            key={`item-${name}-${index}`}
            xxs={4}
            alignItems="center"
            verticalAlign="flex-start"
            style={place}
          >
            <Touchable accessibilityLabel={name} onPress={() => onPress?.(item)} style={[box, border]}>
              <Image source={{ uri: getImageURL(item) ?? undefined }} resizeMode="contain" style={picture} />
            </Touchable>
            <Text
              size="xxs"
              spacingTop="xxs"
              textAlign="center"
              numberOfLines={2}
              style={{ fontSize: wholeWordSize(label, (screenWidth() - 44) / 3, 12) }}
            >
              {label}
            </Text>
          </Col>
        )
      })}
    </Grid>
  )
}
type DepartmentTilesProps = {
  items: PublishedItem[]
  bordered: boolean
  onPress?: (item: PublishedItem) => void
}

/** The space beside a tile is free for a long name. */
const place: ViewStyle = { paddingHorizontal: 2, paddingBottom: 15 }
/**
 * Clipping is what rounds the picture's corners, as the picture itself fills the box.
 */
const box: ViewStyle = { width: 75, height: 75, borderRadius: 5, overflow: 'hidden' }
const picture: ImageStyle = { width: '100%', height: '100%' }
