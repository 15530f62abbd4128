/*
 * Lays out links in a centred grid, where each tile passes its own item to onPress. One font size
 * is worked out for all names together, so that the tiles look alike.
 */
import { Image, type ImageStyle, type ViewStyle } from 'react-native'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { Col, Grid, Text, Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { wholeWordSize } from '../../parts/wholeWordSize'

/** Links as small pictures with their names, three in a row. */
export function SelectShowcaseLinkGrid({ children: links, onPress }: SelectShowcaseLinkGridProps) {
  // All names go into one text, so that the same size is found for every tile.
  const names = links.map((item) => textsOf(item).linkName).join(' ')
  // The width is that of one column: on a screen 376 wide, (376 - 76) / 3 = 100.
  const fontSize = wholeWordSize(names, (screenWidth() - 76) / 3, 14)
  return (
    <Grid distribution="center" style={{ marginVertical: 12 }}>
      {links.map((item, index) => {
        // Two links may share a name, so the key below adds the index.
        const { linkName, linkImg } = textsOf(item)
        return (
          <Col
            key={`${linkName}-${index}`}
            xxs={4}
            verticalAlign="flex-start"
            alignItems="center"
            spacingTop="xs"
            spacingBottom="xs"
            style={{ paddingHorizontal: 2 }}
          >
            <Touchable onPress={() => onPress?.(item)} style={tile}>
              <Image source={{ uri: linkImg }} resizeMode="contain" style={picture} />
              <Text color="darker" size="xs" textAlign="center" numberOfLines={2} style={{ fontSize }}>
                {linkName}
              </Text>
            </Touchable>
          </Col>
        )
      })}
    </Grid>
  )
}
type SelectShowcaseLinkGridProps = { children: PublishedItem[]; onPress?: (item: PublishedItem) => void }

const tile: ViewStyle = { width: '100%', alignItems: 'center' }
/**
 * A picture loaded from a uri has no size of its own in React Native, so without these numbers it
 * wouldn't show.
 */
const picture: ImageStyle = { width: 55, height: 55 }
