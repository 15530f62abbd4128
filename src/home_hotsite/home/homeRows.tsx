import type { ViewStyle } from 'react-native'
import { drawBlock, pageRows, type BlockName, type PageEntry, type PageRow } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { homeFeatures, type HomeFeature } from './homeFeatures'
import type { HomeList, HomeProps } from './homeStore'

/** The rows of one of the home's published lists. */
export const publishedRows = (list: HomeList, entries: PageEntry[], props: HomeProps): PageRow[] =>
  pageRows(entries, {
    configs: props.configs,
    screenName: 'home',
    margins: { horizontal: 12, bottom: 20 },
    firstFlexTessik: list === 1,
  }).map((row) => ({ ...row, key: `${list}-${row.key}` }))

/** The customer's own widgets that show above and below the second list. */
export function widgetRows(props: HomeProps) {
  const { configs } = props
  const features = homeFeatures(configs)
  const row = (feature: HomeFeature, name: BlockName, inputs: object): PageRow[] => {
    const element = features.has(feature) && drawBlock(name, { configs, ...inputs })
    return element ? [{ key: name, type: name, element }] : []
  }
  return {
    above: [
      ...row('lastOrder', 'LastOrder', { style: card }),
      ...row('cart', 'Cart', { style: BrandManager.isTeka ? bareCard : card }),
      ...row('topFavorites', 'TopFavorites', { style: { marginBottom: 20 } }),
    ],
    below: [
      ...row('qarvAds', 'HomeRecommendation', { ...props, delay: 0 }),
      ...row('netPromoterScore', 'NetPromoterScoreWrapper', { style: card, screen: 'home' }),
    ],
  }
}

const card: ViewStyle = { backgroundColor: 'white', marginHorizontal: 12, marginBottom: 20 }
const bareCard: ViewStyle = { ...card, backgroundColor: 'transparent', marginHorizontal: 6 }
