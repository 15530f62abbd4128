/*
 * Builds the page for browsing on each call, and a set of topic shelves once at load. Both read
 * `topics`: the page uses the text of every topic, while the shelves also need the department and
 * take just the topics at the front.
 */
import { discounted, productsOf } from '../catalogue/products'
import { page, productItem } from './blocks'
import type { Edition } from './edition'

/** Popular topics. The first ones have a department whose products are shown. */
const topics = [
  ['Presentes de última hora', 'brinquedos'],
  ['TVs para o fim de ano', 'tv-e-video'],
  ['Cozinha sem óleo', 'eletroportateis'],
  ['Malas e mochilas'],
  ['Ventilador silencioso'],
  ['Volta às aulas'],
] as const

/** A page to browse: a live broadcast, popular searches, shops nearby, and ads. */
export function discoverPage({ draw }: Edition) {
  // The fields that both ads share; each block adds its own `adUnitPath`.
  const ad = { type: 'qarvads-google', networkCode: '21800', templateId: '11842', ratio: '2:1' }
  // The two slices give up to seven live products. The topics become numbered fields that start at
  // 1, so "Malas e mochilas", at index 3, is `googleTrendingTopic4`.
  return page('para-descobrir', {
    contenttop1: {
      type: 'live-carousel',
      showcaseTitle: 'Ao vivo agora',
      children: [...discounted.slice(20, 25), ...discounted.slice(60, 62)].map(productItem),
    },
    contenttop2: { ...ad, adUnitPath: 'descobrir/topo', correlatorCode: 7 },
    contentmiddle1: {
      type: 'google-trending',
      googleTrendingCoverMobile:
        draw.banner([], 'Em alta', 'em dezembro', { size: [750, 690] }).big + '?ground=none',
      backgroundColorCardsMobile: '#1d2740',
      ...Object.fromEntries(topics.map(([text], index) => [`googleTrendingTopic${index + 1}`, text])),
    },
    contentmiddle2: { ...ad, adUnitPath: 'descobrir/lojas', correlatorCode: 7 },
    contentbottom1: { type: 'local-sellers' },
  })
}

/** The products of each topic, published in separate places. */
export const topicShelves = Object.fromEntries(
  ['contentTop1', 'contentMiddle1', 'contentBottom1'].map((slot, index) => {
    // Pairs slots with topics by index, so "contentTop1" shows "brinquedos". The three slots meet
    // the three topics that have a department; a fourth slot would reach one without, so add a
    // department there first.
    const [title, department = ''] = topics[index] ?? topics[0]
    const shelf = {
      type: 'zemba-carousel',
      title,
      children: productsOf(department).slice(0, 8).map(productItem),
    }
    // Passes the shelf through `page` as a page of one block, then takes that block out again, so
    // that the result maps each slot straight to its block.
    return [slot, page('booktrends', { [slot]: shelf })[slot]]
  }),
)
