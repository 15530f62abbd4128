/*
 * Defines how a published image and a published banner are drawn on a page, in a grid and on a
 * product page. A banner is a component around a picture: its read step takes out the first child,
 * and the page and grid looks work on what that returns. For the home page a banner has two steps
 * instead, load, which reduces the component to a link, picture, video and campaign, and look,
 * which draws that item together with its model.
 */
import { View, type TextStyle } from 'react-native'
import { Text } from '../../../brand_views'
import {
  blockProps,
  commonStyles,
  publishedType,
  textsOf,
  type PublishedItem,
  type PublishedPage,
} from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { getImageURL } from '../../../core/formats'
import { extraParams } from '../../../core/links'
import { carded } from '../../home/frames'
import { BannerCell } from '../../layout/grid/BannerCell'
import { PictureCell } from '../../layout/grid/PictureCell'
import { onProductPage } from '../../product_page/onProductPage'
import { PublicationBanner } from '../../product_page/PublicationBanner'
import { PublicationImage } from '../../product_page/PublicationImage'
import { ZembaImage } from '../ZembaImage'
import { Banner } from './Banner'

/** Between the margins of every block. */
const onPage = (item: PublishedItem, { publication, configs, press }: PublishedPage) => (
  <View style={commonStyles.componentSpacing()}>
    <Banner item={item} hotsite={publication} configs={configs} onPress={press} />
  </View>
)

export const image = publishedType({
  look: (_item, page) => <ZembaImage {...blockProps(page)} />,
  looks: {
    page: onPage,
    // A cell without a picture address is left out, here and for the banner below, rather than
    // drawn empty.
    grid: (item, page) => (getImageURL(item) ? <PictureCell item={item} page={page} /> : null),
    product: onProductPage(() => PublicationImage),
  },
})

export const banner = publishedType({
  // Further children are ignored. Without a first child the result is undefined, so the looks can
  // rely on having a picture.
  read(component) {
    const [picture] = component.children ?? []
    return picture && { picture, ...textsOf(component, 'title', 'titlePosition', 'titleAlign') }
  },
  looks: {
    // Unwraps the picture, because onPage expects the item itself, as the image type has it.
    page: ({ picture }, page) => onPage(picture, page),
    grid: (banner, page) => (getImageURL(banner.picture) ? <BannerCell {...banner} page={page} /> : null),
    product: onProductPage(() => PublicationBanner),
  },
  home: {
    // The link and campaign belong to the child, the video to the component around it. The child's
    // linkUrl is passed on under the name link.
    load({ children, videoId }) {
      const item = children?.[0]
      if (!item) return undefined
      const { linkUrl: link } = textsOf(item)
      return { link, image: getImageURL(item), videoId, extraParams: extraParams(item) }
    },
    keepsComponent: true,
    // The title above comes from the component, the labels from its first child. Labels are spread
    // first, so a field of the same name in the loaded item wins; a missing item is passed on as
    // it is, not as an object of mere labels.
    look(item, { model, configs }) {
      const { children, ...component } = model.component ?? {}
      const labels = textsOf(children?.[0] ?? {}, 'alternateText', 'title')
      return (
        <View>
          <BannerTitle text={textsOf(component).titleBanner} />
          {carded(<Banner item={item && { ...labels, ...item }} configs={configs} flexTessikModel={model} />)}
        </View>
      )
    },
  },
})

/**
 * The size is read while drawing, so it isn't fixed when the module loads as the style below is.
 */
const BannerTitle = ({ text }: { text?: string }) =>
  text ? <Text style={[heading, { fontSize: BrandManager.font.size.lg }]}>{text}</Text> : null

const heading: TextStyle = {
  color: 'black',
  fontWeight: 'bold',
  paddingTop: 12,
  paddingBottom: 6,
  paddingHorizontal: 12,
}
