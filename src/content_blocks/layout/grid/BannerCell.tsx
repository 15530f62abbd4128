import { View, type ViewStyle } from 'react-native'
import { ScalableText } from '../../../brand_views'
import { type PublishedItem, type PublishedPage } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { HotsiteService } from '../../../listing'
import { screenWidth } from '../../../platform/screenSize'
import { GridPicture } from './GridPicture'
import { gridSpacing } from './gridSpacing'

/** A picture with a title above or below it; in a navigation it has a frame. */
export function BannerCell({ picture, title, titlePosition, titleAlign, page }: BannerCellProps) {
  const { width = screenWidth(), press, configs, theme } = page
  const isFramed = page.place === 'navigation'
  const heading = title && (
    <ScalableText
      style={{
        margin: gridSpacing(configs),
        textAlign: HotsiteService.getTextAlign(titleAlign),
        color: theme === 'black' ? 'white' : BrandManager.colors.darkGray,
      }}
    >
      {title}
    </ScalableText>
  )
  return (
    <View style={isFramed && [framed, { paddingTop: width * 0.1 }]}>
      {titlePosition === 'Top' && heading}
      <GridPicture item={picture} width={isFramed ? width * 0.8 - 4 : width} press={press} />
      {titlePosition === 'Footer' && heading}
    </View>
  )
}
type TitledPicture = {
  picture: PublishedItem
  title?: string
  /** "Top" or "Footer"; the title shows nowhere else. */
  titlePosition?: string
  titleAlign?: string
}
type BannerCellProps = TitledPicture & { page: PublishedPage }

const framed: ViewStyle = {
  flexGrow: 1,
  alignItems: 'center',
  borderWidth: 1,
  borderColor: '#e2e2e2',
  backgroundColor: 'white',
}
