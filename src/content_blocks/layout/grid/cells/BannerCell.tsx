import { View, type ViewStyle } from 'react-native'
import { ScalableText } from '../../../../brand_views'
import { BrandManager } from '../../../../core/brand'
import { getImageURL } from '../../../../core/formats'
import { HotsiteService } from '../../../../listing'
import type { GridCellProps } from '../GridPage'
import { GridPicture } from './GridPicture'

/** A picture with a title above or below it. */
export function BannerCell({ item, style, page }: GridCellProps) {
  const [picture] = item.children ?? []
  if (!picture || !getImageURL(picture)) return null
  const { width = page.columnWidth } = style
  const { isZembaNavigation } = page.model
  const title = item.title && (
    <ScalableText
      style={{
        margin: page.spacing,
        textAlign: HotsiteService.getTextAlign(item.titleAlign),
        color: page.theme === 'black' ? 'white' : BrandManager.colors.darkGray,
      }}
    >
      {item.title}
    </ScalableText>
  )
  return (
    <View style={[style, isZembaNavigation && [framed, { paddingTop: width * 0.1 }]]}>
      {item.titlePosition === 'Top' && title}
      <GridPicture item={picture} width={isZembaNavigation ? width * 0.8 - 4 : width} press={page.press} />
      {item.titlePosition === 'Footer' && title}
    </View>
  )
}

const framed: ViewStyle = {
  alignItems: 'center',
  borderWidth: 1,
  borderColor: '#e2e2e2',
  backgroundColor: 'white',
}
