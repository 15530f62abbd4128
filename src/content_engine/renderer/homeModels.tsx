import { createElement, type ReactElement } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandCard, Text } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { ThemeProvider } from '../../design_kit'
import type { BlockConfigs, PublishedItem } from '../BlockProps'
import { findBlock, type BlockName } from '../ContentKit'
import type { FlexTessikModel } from '../../listing'
import { Fade } from '../motion/Fade'
import { openPublished } from '../openPublished'

export type HomeContext = {
  configs?: BlockConfigs
  screenName?: string
  /** Whether the model opens the home page. */
  isFirst?: boolean
  preferredPaymentOption?: string
}
type Draw = (model: FlexTessikModel, context: HomeContext) => ReactElement | null
type Inputs = Record<string, unknown>

const block = (name: BlockName, inputs: Inputs) => {
  const Block = findBlock(name)
  return Block ? createElement(Block, inputs) : null
}
const faded = (content: ReactElement | null) => content && <Fade>{content}</Fade>
const carded = (content: ReactElement | null) =>
  content && <BrandCard style={[card, spacing]}>{content}</BrandCard>
const childrenOf = (model: FlexTessikModel) => model.content?.children as Inputs | undefined

/** A block that fades in and takes the model's data. */
const usual =
  (name: BlockName): Draw =>
  (model, { configs }) =>
    faded(block(name, { style: spacing, data: childrenOf(model), configs, item: model }))

const offersOnCard: Draw = (model, { configs }) =>
  carded(block('Offers', { data: childrenOf(model), configs, item: model }))
const offers: Record<BrandKey, Draw> = {
  ovra: offersOnCard,
  teka: (model) =>
    faded(block('Wow', { brand: 'teka', tessikObject: model, data: childrenOf(model), style: spacing })),
  pilo: usual('PiloOffers'),
  vrun: offersOnCard,
}

/** Chooser and tabs press without attribution: a press only opens the link. */
const openLink = (configs?: BlockConfigs) => (item: PublishedItem) => {
  const { crmKey: _crmKey, crmkey: _crmkey, chave: _chave, opn: _opn, epar: _epar, ...plain } = item
  openPublished(plain, configs)
}

const models = new Map<string, Draw>([
  [
    'gallery',
    (model, { configs, isFirst }) => {
      const gap = isFirst && BrandManager.isPilo ? { marginBottom: 2 } : spacing
      const inputs = {
        content: childrenOf(model),
        configs,
        flexTessikModel: model,
        screen: 'home',
        loop: true,
      }
      return <View style={gap}>{block('Gallery', inputs)}</View>
    },
  ],
  [
    'banner',
    (model, { configs }) => {
      const title = model.component?.titleBanner
      return (
        <View>
          {typeof title === 'string' && title !== '' && (
            <Text style={[bannerTitle, { fontSize: BrandManager.font.size.lg }]}>{title}</Text>
          )}
          {carded(block('Banner', { item: childrenOf(model), configs, flexTessikModel: model }))}
        </View>
      )
    },
  ],
  ['top-departamentos', usual('TopDepartments')],
  ['offers', (model, context) => offers[BrandManager.brand](model, context)],
  [
    'last-viewed',
    (model, context) => {
      const { productCells } = (childrenOf(model) ?? {}) as { productCells?: unknown[] }
      return productCells?.length ? usual('LastViewed')(model, context) : null
    },
  ],
  ['recommendation', usual('Recommendation')],
  [
    'zemba-programming-guide',
    (model, { configs }) =>
      block('ZembaProgrammingGuide', { children: childrenOf(model), configs, item: model }),
  ],
  ['banner-live-product', usual('BannerLiveProduct')],
  ['account-config', usual('AccountLists')],
  [
    'zemba-navigation',
    (model, { configs }) =>
      faded(block('ZembaGrid', { data: model.data, configs, item: model, isHome: true })),
  ],
  [
    'zemba-carousel',
    (model, { configs, preferredPaymentOption }) => {
      const content = childrenOf(model)
      return faded(
        block('ZembaCarousel', {
          content,
          style: spacing,
          configs,
          flexTessikModel: model,
          preferredPaymentOption,
        }),
      )
    },
  ],
  [
    'cross-cupom',
    (model, { configs }) =>
      faded(
        <ThemeProvider theme={{ brand: BrandManager.brand }}>
          {block('CrossCupomWrapper', { configs, data: childrenOf(model) })}
        </ThemeProvider>,
      ),
  ],
  ['cross-explore', (model, { configs }) => faded(block('CrossExplorer', { item: model, configs }))],
  [
    'zemba-select-showcase',
    (model, { configs }) =>
      block('ZembaSelectShowcase', {
        ...childrenOf(model),
        configs,
        style: spacing,
        onPress: openLink(configs),
      }),
  ],
  [
    'zemba-navigation-tabs',
    (model, { configs, screenName = 'home' }) =>
      block('ZembaNavigationTabs', {
        ...childrenOf(model),
        configs,
        onPress: openLink(configs),
        verticalSpace: true,
        screenName,
      }),
  ],
])

/** The block of a model that the home page has prepared. */
export const drawHomeModel: Draw = (model, context) => models.get(model.type ?? '')?.(model, context) ?? null

const card: ViewStyle = { marginHorizontal: 12, backgroundColor: 'white' }
const spacing: ViewStyle = { marginBottom: 20 }
const bannerTitle: TextStyle = {
  color: 'black',
  fontWeight: 'bold',
  paddingTop: 12,
  paddingBottom: 6,
  paddingHorizontal: 12,
}
