/*
 * Turns the home's content into rows for its page. Published entries go through pageRows, and
 * their keys get the number of their list in front, so that a key 'a' in both lists becomes '1-a'
 * and '2-a' and the two don't clash. The customer's own widgets become rows only where the
 * settings switch them on, grouped by whether they stand above or below the second list.
 */
import type { ReactElement } from 'react'
import type { ViewStyle } from 'react-native'
import {
  Cart,
  HomeRecommendation,
  KeptWidget,
  LastOrder,
  NetPromoterScoreWrapper,
  TopFavorites,
  type WidgetCopies,
  type WidgetProps,
} from '../../content_blocks'
import { pageRows, type PageEntry, type PageRow } from '../../content_engine'
import { BrandManager, type BrandKey } from '../../core/brand'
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

/** The customer's own widgets that show above and below the second list, with what the device keeps of them. */
export function widgetRows({ configs }: HomeProps, copies: WidgetCopies) {
  const features = homeFeatures(configs)
  const row = (feature: HomeFeature, draw: (widget: WidgetProps) => ReactElement): PageRow[] => {
    // An empty list rather than null lets the spreads below add nothing for a widget that is off.
    if (!features.has(feature)) return []
    // The widget is drawn with the copies that KeptWidget passes to the callback, not with those
    // handed in here.
    const element = (
      <KeptWidget name={feature} copies={copies} draw={(sound) => draw({ configs, copies: sound })} />
    )
    return [{ key: feature, type: feature, element }]
  }
  // The order here is the order on the page; the order of names in the settings has no effect.
  return {
    above: [
      ...row('lastOrder', (widget) => <LastOrder {...widget} style={card} />),
      ...row('cart', (widget) => <Cart {...widget} style={cartCards[BrandManager.brand]} />),
      ...row('topFavorites', (widget) => <TopFavorites {...widget} style={{ marginBottom: 20 }} />),
    ],
    below: [
      ...row('qarvAds', (widget) => <HomeRecommendation {...widget} />),
      ...row('netPromoterScore', () => <NetPromoterScoreWrapper screen="home" style={card} />),
    ],
  }
}

const card: ViewStyle = { backgroundColor: 'white', marginHorizontal: 12, marginBottom: 20 }
const bareCard: ViewStyle = { ...card, backgroundColor: 'transparent', marginHorizontal: 6 }
/**
 * The record type demands a style for each brand, so a new brand key fails to compile until its
 * cart has one.
 */
const cartCards: Record<BrandKey, ViewStyle> = { ovra: card, teka: bareCard, pilo: card, vrun: card }
