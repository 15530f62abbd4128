import type { ReactElement } from 'react'
import { View } from 'react-native'
import { commonStyles, ContentKit, screenWidth } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { pfmParams } from '../../../core/tracking'
import { GarageTabs } from '../garage/GarageTabs'
import { Furniture } from './Furniture'
import { navigationLook } from './navigationLook'
import { PostalCodeCheck } from './PostalCodeCheck'
import { ToysFinder } from './ToysFinder'
import type { Block, BlockPage } from './useBlockPage'

type Draw = (block: Block, page: BlockPage) => ReactElement | null

/** Blocks that write dark texts on the page's ground bring a light one to a dark page. */
const onLight =
  (draw: Draw): Draw =>
  (block, page) => {
    const drawn = draw(block, page)
    return drawn && page.theme ? <View style={{ backgroundColor: 'white' }}>{drawn}</View> : drawn
  }

const banner =
  (isItem: boolean): Draw =>
  ({ entry, component }, { configs, press }) => {
    const item = isItem ? component : component.children?.[0]
    return item ? (
      <View style={commonStyles.componentSpacing()}>
        <ContentKit.Banner item={item} hotsite={entry} configs={configs} onPress={press} />
      </View>
    ) : null
  }

const gallery: Draw = ({ entry, component }, { configs, sellerId, press }) => {
  const slides = component.children?.slice(0, 8)
  if (!slides?.length) return null
  return (
    <ContentKit.Gallery
      hotsite={entry}
      galleryHeight={BrandManager.isTeka ? undefined : screenWidth() / 1.9}
      configs={configs}
      content={slides}
      sellerId={sellerId}
      onPress={press}
      screen="hotsite"
    />
  )
}

const recommendations: Draw = ({ entry }, { screenProps, configs, productImageSize, openProduct }) => {
  const { strategyMessage, placement } = entry as { strategyMessage?: string; placement?: string }
  if (!entry.recommendations?.products?.length) return null
  return (
    <ContentKit.RecommendationsCarousel
      screenProps={screenProps}
      recommendations={entry.recommendations}
      hotsite={entry}
      configs={configs}
      strategyMessage={strategyMessage}
      productImageSize={productImageSize}
      onPress={({ prodId }: ProductCellRecord, position: number) =>
        openProduct(prodId, pfmParams(strategyMessage, 'Home', placement, position, 'Recomendacao'))
      }
    />
  )
}

const hotOffers: Draw = ({ entry, component }, { screenProps, configs, productImageSize, openProduct }) =>
  component.children?.length ? (
    <ContentKit.HotOffersCarousel
      screenProps={screenProps}
      offers={component.children}
      productImageSize={productImageSize}
      finalDate={component.finalDate}
      hotsite={entry}
      configs={configs}
      onPress={({ prodId }: ProductCellRecord) => openProduct(prodId)}
    />
  ) : null

const navigation: Draw = (block, page) => {
  const { entry, component } = block
  const { screenProps, configs, productImageSize, press } = page
  const navigation = navigationLook(component)
  switch (navigation?.look) {
    case undefined:
      return null
    case 'banner':
      return banner(false)(block, page)
    case 'gallery':
      return gallery(block, page)
    case 'offers':
      return (
        <ContentKit.DailyOfferList
          screenProps={screenProps}
          configs={configs}
          offers={component.children}
          productImageSize={productImageSize}
        />
      )
    case 'carousel': {
      const { title, items } = navigation
      return onLight(() => (
        <ContentKit.Carousel title={title} items={items} hotsite={entry} configs={configs} onPress={press} />
      ))(block, page)
    }
    case 'grid': {
      const { title, items, columns } = navigation
      return onLight(() => (
        <ContentKit.Grid
          title={title}
          items={items}
          numberOfColumns={columns}
          hotsite={entry}
          configs={configs}
          onPress={press}
        />
      ))(block, page)
    }
  }
}

/** The blocks that a hotsite page draws in its own way; the content engine draws the others. */
export const hotsiteBlocks = new Map<string, Draw>([
  ['zemba-banner', banner(false)],
  ['zemba-image', banner(true)],
  ['zemba-slideshow', gallery],
  ['home-richrelevance', recommendations],
  ['category-richrelevance', recommendations],
  ['zemba-hot-offer', hotOffers],
  ['zemba-navigation', navigation],
  [
    'zemba-cr',
    ({ entry, component }, { screenProps, configs }) => (
      <ContentKit.ZembaCR screenProps={screenProps} component={component} hotsite={entry} configs={configs} />
    ),
  ],
  ['zemba-cep-prime', (block) => <PostalCodeCheck {...block} />],
  [
    'zemba-media-banner',
    ({ component }, { configs, press }) => (
      <ContentKit.ZembaMediaBanner component={component} configs={configs} onPress={press} />
    ),
  ],
  [
    'zemba-carousel',
    onLight(({ entry, component }, { configs, sellerId, preferredPaymentOption }) =>
      component.children?.length || component.tag ? (
        <ContentKit.ZembaCarousel
          configs={configs}
          hotsite={entry}
          sellerId={sellerId}
          content={component}
          preferredPaymentOption={preferredPaymentOption}
          style={{ marginBottom: 20 }}
        />
      ) : null,
    ),
  ],
  [
    'cross-cupom',
    ({ component }, { configs }) => <ContentKit.CrossCupomWrapper configs={configs} data={component} />,
  ],
  [
    'zemba-brand-info',
    ({ component }, { configs }) => (
      <ContentKit.SellerHeader
        brand={configs.brand}
        name={component.altLogo}
        logo={component.logoBrand}
        banner={component.bgImgBrand}
        description={component.descriptionBrand ?? ''}
      />
    ),
  ],
  [
    'zemba-select-showcase',
    onLight(({ component }, { configs, department, press }) => (
      <ContentKit.ZembaSelectShowcase
        {...component}
        configs={configs}
        department={department}
        onPress={press}
        verticalSpace
      />
    )),
  ],
  [
    'zemba-tab-showcase',
    onLight(({ component }, { configs }) => (
      <ContentKit.ZembaTabShowcase {...component} configs={configs} verticalSpace />
    )),
  ],
  ['garage', () => <GarageTabs />],
  ['zemba-toys-filter', (block) => <ToysFinder {...block} />],
  [
    'zemba-programming-guide',
    onLight(({ entry, component }, { configs }) => (
      <ContentKit.ZembaProgrammingGuide item={entry} configs={configs}>
        {component.children}
      </ContentKit.ZembaProgrammingGuide>
    )),
  ],
  ['iframeurl', ({ component }) => <ContentKit.IFrameUrl {...component} />],
  [
    'zemba-video-buy-together',
    onLight(({ component }, { configs, sellerId }) => (
      <ContentKit.ZembaVideoBuyTogetherContainer
        {...component}
        sellerId={sellerId}
        configs={configs}
        verticalSpace
      />
    )),
  ],
  ['furniture-select', (block) => <Furniture {...block} />],
  ...['zemba-navigation-tabs', 'tabs-versao-1'].map((type): [string, Draw] => [
    type,
    ({ component }, { configs, department, press }) => (
      <ContentKit.ZembaNavigationTabs
        {...component}
        department={department}
        configs={configs}
        onPress={press}
        screenName="hotsite"
      />
    ),
  ]),
])
