import {
  HotOffersCarousel,
  IFrameUrl,
  RecommendationsCarousel,
  SellerHeader,
  ZembaCarousel,
  ZembaMediaBanner,
  ZembaNavigationTabs,
  ZembaProgrammingGuide,
  ZembaSelectShowcase,
  ZembaTabShowcase,
  ZembaVideoBuyTogetherContainer,
} from '../../../content_blocks'
import { ContentKit } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { pfmParams } from '../../../core/tracking'
import { GarageTabs } from '../garage/GarageTabs'
import { Furniture } from './Furniture'
import { banner, gallery, navigation, onLight, picture, type Draw } from './pictureBlocks'
import { PostalCodeCheck } from './PostalCodeCheck'
import { ToysFilterContainer } from './toys/ToysFilterContainer'

type Texts = Record<string, string | undefined>

const recommendations: Draw = ({ entry }, { screenProps, configs, productImageSize, openProduct }) => {
  const { strategyMessage, placement } = entry as { strategyMessage?: string; placement?: string }
  if (!entry.recommendations?.products?.length) return null
  return (
    <RecommendationsCarousel
      screenProps={screenProps}
      recommendations={entry.recommendations}
      hotsite={entry}
      configs={configs}
      productImageSize={productImageSize}
      onPress={({ prodId }: ProductCellRecord, position: number) =>
        openProduct(prodId, pfmParams(strategyMessage, 'Home', placement, position, 'Recomendacao'))
      }
    />
  )
}

const hotOffers: Draw = ({ entry, component }, { configs, productImageSize, openProduct }) =>
  component.children?.length ? (
    <HotOffersCarousel
      offers={component.children}
      productImageSize={productImageSize}
      finalDate={component.finalDate as string | undefined}
      hotsite={entry}
      configs={configs}
      onPress={({ prodId }: ProductCellRecord) => openProduct(prodId)}
    />
  ) : null

const navigationTabs: Draw = ({ component }, { configs, department, press }) => (
  <ZembaNavigationTabs
    {...component}
    department={department}
    configs={configs}
    onPress={press}
    screenName="hotsite"
  />
)

/** The blocks that a hotsite page draws in its own way; the content engine draws the others. */
export const hotsiteBlocks = new Map<string, Draw>([
  ['zemba-banner', banner],
  ['zemba-image', (block, page) => picture(block.component, block, page)],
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
    ({ component }, { press }) => <ZembaMediaBanner component={component} onPress={press} />,
  ],
  [
    'zemba-carousel',
    ({ entry, component }, page) =>
      component.children?.length || component.tag
        ? onLight(
            page,
            <ZembaCarousel
              configs={page.configs}
              hotsite={entry}
              sellerId={page.sellerId}
              content={component}
              preferredPaymentOption={page.preferredPaymentOption}
              style={{ marginBottom: 20 }}
            />,
          )
        : null,
  ],
  [
    'cross-cupom',
    ({ component }, { configs }) => <ContentKit.CrossCupomWrapper configs={configs} data={component} />,
  ],
  [
    'zemba-brand-info',
    ({ component }, { configs }) => {
      const { altLogo, logoBrand, bgImgBrand, descriptionBrand } = component as Texts
      return (
        <SellerHeader
          brand={configs.brand}
          name={altLogo}
          logo={logoBrand}
          banner={bgImgBrand}
          description={descriptionBrand ?? ''}
        />
      )
    },
  ],
  [
    'zemba-select-showcase',
    ({ component }, page) =>
      onLight(
        page,
        <ZembaSelectShowcase
          {...component}
          configs={page.configs}
          department={page.department}
          onPress={page.press}
          verticalSpace
        />,
      ),
  ],
  [
    'zemba-tab-showcase',
    ({ component }, page) =>
      onLight(page, <ZembaTabShowcase {...component} configs={page.configs} verticalSpace />),
  ],
  ['garage', () => <GarageTabs />],
  ['zemba-toys-filter', (block) => <ToysFilterContainer {...block} />],
  [
    'zemba-programming-guide',
    ({ component }, page) =>
      onLight(page, <ZembaProgrammingGuide>{component.children}</ZembaProgrammingGuide>),
  ],
  ['iframeurl', ({ component }) => <IFrameUrl {...(component as Texts)} />],
  [
    'zemba-video-buy-together',
    ({ component }, page) =>
      onLight(
        page,
        <ZembaVideoBuyTogetherContainer {...component} sellerId={page.sellerId} configs={page.configs} />,
      ),
  ],
  ['furniture-select', (block) => <Furniture {...block} />],
  ['zemba-navigation-tabs', navigationTabs],
  ['tabs-versao-1', navigationTabs],
])
