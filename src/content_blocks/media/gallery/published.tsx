import { View } from 'react-native'
import { publishedType } from '../../../content_engine'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { screenWidth } from '../../../platform/screenSize'
import { spacing } from '../../home/frames'
import { onProductPage } from '../../product_page/onProductPage'
import { PublicationSlideshow } from '../../product_page/PublicationSlideshow'
import { Gallery } from './Gallery'
import { galleryHelper } from './galleryHelper'

/** Whether the slides of a campaign page are flatter than elsewhere. */
const isFlat: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: true, vrun: true }
/** Whether the home's content follows its first slides closely. */
const isClose: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }

export const slideshow = publishedType({
  read: ({ children }) => (children?.length ? children.slice(0, 8) : undefined),
  looks: {
    page: (slides, { publication, configs, sellerId, press }) => (
      <Gallery
        hotsite={publication}
        galleryHeight={isFlat[BrandManager.brand] ? screenWidth() / 1.9 : undefined}
        configs={configs}
        content={slides}
        sellerId={sellerId}
        onPress={press}
        screen="hotsite"
      />
    ),
    product: onProductPage(() => PublicationSlideshow),
  },
  home: {
    load: async ({ children }) =>
      children?.length ? galleryHelper(children.slice(0, 5), 'home') : undefined,
    look: (slides, { model, configs, isFirst }) => (
      <View style={isFirst && isClose[BrandManager.brand] ? { marginBottom: 2 } : spacing}>
        <Gallery content={slides} configs={configs} flexTessikModel={model} screen="home" />
      </View>
    ),
  },
})
