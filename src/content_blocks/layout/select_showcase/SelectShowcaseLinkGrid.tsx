import { Image, type ImageStyle, type ViewStyle } from 'react-native'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { Col, Grid, Text, Touchable } from '../../../design_kit'

/** Links as small pictures with their names, three in a row. */
export function SelectShowcaseLinkGrid({ children: links, onPress }: SelectShowcaseLinkGridProps) {
  return (
    <Grid distribution="center" style={{ marginVertical: 12 }}>
      {links.map((item, index) => {
        const { linkName, linkImg } = textsOf(item)
        return (
          <Col
            key={`${linkName}-${index}`}
            xxs={4}
            verticalAlign="flex-start"
            alignItems="center"
            spacingTop="xs"
            spacingBottom="xs"
          >
            <Touchable onPress={() => onPress?.(item)} style={tile}>
              <Image source={{ uri: linkImg }} resizeMode="contain" style={picture} />
              <Text color="darker" size="xs" textAlign="center" numberOfLines={2}>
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
const picture: ImageStyle = { width: 55, height: 55 }
