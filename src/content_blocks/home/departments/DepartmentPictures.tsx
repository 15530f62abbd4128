/*
 * Lays departments out as tiles, two to a row, with a hole drawn as an empty tile when their
 * number is odd. Picture chooses between two looks for the inside: an image that covers the tile
 * with the name on top, or a smaller image with the name below. The colour of the name comes from
 * the department itself, not from the colour shared by the block.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { isTrue, textsOf } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { Rows } from '../../layout/Rows'
import { BottomShade } from '../../media/gallery/BottomShade'
import type { Department, DepartmentsProps } from './Department'
import { filledRows } from './filledRows'

/** Two departments in a row, as large pictures. */
export const DepartmentPictures = ({ departments, backgroundColor, onPress }: DepartmentsProps) => (
  <View style={{ paddingHorizontal: 12, gap: 6 }}>
    <Rows columns={2} style={{ gap: 6 }}>
      {filledRows(departments, 2).map((department, index) =>
        department ? (
          <Touchable
            key={index}
            accessibilityLabel={textsOf(department).name}
            onPress={() => onPress(department)}
            style={[tile, { backgroundColor }]}
          >
            <Picture department={department} />
          </Touchable>
        ) : (
          <View key={index} style={[tile, { backgroundColor }]} />
        ),
      )}
    </Rows>
  </View>
)

function Picture({ department }: { department: Department }) {
  const { name, image, textColor } = textsOf(department)
  const text = { fontSize: BrandManager.font.size.md }
  // Drawn in this order, the image lies at the bottom, the shade over it and the name on top;
  // another order would cover the name. White is the fallback here because the text stands on the
  // shaded picture.
  if (isTrue(department.isBackgroundImage))
    return (
      <>
        <Image source={{ uri: image }} resizeMode="cover" style={ground} />
        <BottomShade height={height / 2} />
        <Text numberOfLines={2} style={[label, text, atFoot, { color: textColor ?? 'white' }]}>
          {name}
        </Text>
      </>
    )
  // Here the image keeps its place in the layout, so tile and name share the centre and the name
  // falls on the tile's background, where black is the fallback.
  return (
    <>
      <Image source={{ uri: image }} resizeMode="contain" style={{ width: 120, height: 120 }} />
      <Text numberOfLines={2} style={[label, text, { color: textColor ?? 'black' }]}>
        {name}
      </Text>
    </>
  )
}

/**
 * Shared by the tile and the shade, which takes half of it, 90.
 */
const height = 180
/**
 * Hiding the overflow cuts a covering image to the rounded corners.
 */
const tile: ViewStyle = {
  flex: 1,
  height,
  borderRadius: 10,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
}
const ground: ImageStyle = { position: 'absolute', width: '100%', height: '100%' }
const label: TextStyle = { marginHorizontal: 8, fontWeight: 'bold', textAlign: 'center' }
/**
 * Placed from the bottom edge, so a name of two lines grows upwards.
 */
const atFoot: TextStyle = { position: 'absolute', bottom: 14 }
