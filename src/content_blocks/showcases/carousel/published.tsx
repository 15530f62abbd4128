import { publishedType, textsOf } from '../../../content_engine'
import { addQueryParam, extraParams } from '../../../core/links'
import { carouselHelper } from '../../../content_engine'
import { screenWidth } from '../../../platform/screenSize'
import { faded, spacing } from '../../home/frames'
import { ProductById } from '../../layout/grid/ProductById'
import { tvOfferLink } from '../../media/tvOfferLink'
import { onLight } from '../../parts/onLight'
import { TvShow } from '../../video/cards/TvShow'
import { VideoCarouselItem } from '../../video/cards/VideoCarouselItem'
import { VideoProductCard } from '../../video/cards/VideoProductCard'
import { holdsProducts, type CarouselContent, type CarouselItem } from './useCarouselItems'
import { ZembaCarousel } from './ZembaCarousel'

export const carousel = publishedType({
  read: (component): CarouselContent | undefined =>
    component.children?.length || component.tag ? component : undefined,
  looks: {
    page: (content, page) =>
      onLight(
        page,
        <ZembaCarousel
          configs={page.configs}
          hotsite={page.publication}
          sellerId={page.sellerId}
          content={content}
          preferredPaymentOption={page.preferredPaymentOption}
          style={spacing}
        />,
      ),
    grid: (content, { configs, publication, preferredPaymentOption }) => (
      <ZembaCarousel
        hotsite={publication}
        content={content}
        configs={configs}
        preferredPaymentOption={preferredPaymentOption}
        style={spacing}
      />
    ),
    tab: (content, { configs, publication }) => (
      <ZembaCarousel hotsite={publication} content={content} configs={configs} ignoreStyle />
    ),
  },
  home: {
    async load(component) {
      const { children } = component
      if (!children?.length) return undefined
      const items = holdsProducts(children) ? await carouselHelper.getProducts(children) : children
      return items?.length ? { ...component, items, extraParams: extraParams(component) } : undefined
    },
    look: (content: CarouselContent, { configs, model, preferredPaymentOption }) =>
      faded(
        <ZembaCarousel
          content={content}
          style={spacing}
          configs={configs}
          flexTessikModel={model}
          preferredPaymentOption={preferredPaymentOption}
        />,
      ),
  },
})

export const product = publishedType({
  looks: {
    grid: (item, page) => <ProductById item={item} page={page} />,
    strip(item: CarouselItem, { press }) {
      const { videoId, prodId } = item
      const link = videoId && prodId ? tvOfferLink(videoId, { productIds: prodId }) : undefined
      return (
        <VideoProductCard
          {...item}
          imageSize={screenWidth() / 2.75}
          onPress={() => press({ ...item, link })}
        />
      )
    },
  },
})

export const show = publishedType({
  looks: {
    strip(item, { press, sellerId }) {
      const { url, ...shown } = textsOf(item, 'url', 'day', 'time', 'mainImage', 'hostImage')
      const link = addQueryParam(url, 'sellerId', sellerId) || url
      return <TvShow item={shown} onPress={() => link && press({ ...item, link })} />
    },
  },
})

export const video = publishedType({
  looks: {
    strip(item, { press }) {
      const { videoId, ...shown } = textsOf(item, 'videoId', 'thumbnail', 'description')
      const open = () => videoId && press({ ...item, link: tvOfferLink(videoId) })
      return <VideoCarouselItem item={shown} onPress={open} />
    },
  },
})
