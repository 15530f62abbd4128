import { View } from 'react-native'
import { publishedType, screenWidth } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { spacing } from '../../home/frames'
import { onProductPage } from '../../product_page/onProductPage'
import { PublicationSlideshow } from '../../product_page/PublicationSlideshow'
import { Gallery } from './Gallery'
import { galleryHelper } from './galleryHelper'

export const slideshow = publishedType({
  read: ({ children }) => (children?.length ? children.slice(0, 8) : undefined),
  looks: {
    page: (slides, { publication, configs, sellerId, press }) => (
      <Gallery
        hotsite={publication}
        galleryHeight={BrandManager.isTeka ? undefined : screenWidth() / 1.9}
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
      <View style={isFirst && BrandManager.isPilo ? { marginBottom: 2 } : spacing}>
        <Gallery content={slides} configs={configs} flexTessikModel={model} screen="home" />
      </View>
    ),
  },
})
