import { View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { type BlockConfigs } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { ProductPicture } from '../../parts/ProductPicture'
import type { VideoTile } from './useVideoTiles'

/** Tiles in rows of four; those of a shorter last row share its width. */
export function VideoTiles({ tiles, configs }: { tiles: VideoTile[]; configs?: BlockConfigs }) {
  const height = screenWidth() / 4 - 10
  const open = useOpener(configs)
  const targetOf = ({ prodId, link }: VideoTile) =>
    prodId ? { product: prodId } : link ? { link } : undefined
  return (
    <View style={grid}>
      {tiles.map((tile, index) => (
        <Touchable
          key={index}
          onPress={() => open(targetOf(tile))}
          accessibilityLabel={tile.name}
          style={[box, { height }]}
        >
          {!tile.isMore ? (
            <ProductPicture image={tile.picture} style={picture} />
          ) : (
            <>
              <Text style={plus}>+</Text>
              <Text style={{ fontSize: BrandManager.font.size.xs }}>Ver todos</Text>
            </>
          )}
        </Touchable>
      ))}
    </View>
  )
}

const grid: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  width: '100%',
  marginBottom: 5,
  padding: 1,
  backgroundColor: '#EBEEF0',
}
const box: ViewStyle = {
  flexGrow: 1,
  flexBasis: '22%',
  alignItems: 'center',
  justifyContent: 'center',
  margin: 1,
  borderRadius: 6,
  backgroundColor: 'white',
}
const picture: ImageStyle = { alignSelf: 'stretch', flex: 1, margin: 5 }
const plus: TextStyle = { fontSize: 30, lineHeight: 32 }
