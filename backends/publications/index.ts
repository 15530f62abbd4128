/*
 * Maps request paths to published content, in three groups: whole pages for a brand, single
 * publications for a slot, and a lookup of a site page's id and title. Handlers that draw for a
 * brand first build an Edition from the request, which carries the brand, its tone and drawing
 * tools in its colour. Routes are tried in the order they are registered, so the fixed paths must
 * stay above the catch-all patterns that would also match them. What is not found ends in one of
 * three ways, depending on the route: an empty object, a 204 without a body, or a 404 with an
 * error message.
 */
import { dailyDeals } from '../catalogue/dailyDeals'
import { backEnd, type BackEndContext } from '../world'
import { authorNote } from './authorNote'
import { page, productItem } from './blocks'
import { toneOf } from './brandTone'
import { topicShelves } from './discover'
import { drawings } from './drawings'
import type { Edition } from './edition'
import { garagePublication } from './garage'
import { homePage } from './home'
import { categoryPage } from './hotsites'
import { ownStore, ownStoreSettings, storePage } from './ownStore'
import { menu } from './menu'
import { checkoutTexts } from './checkoutTexts'
import { findSitePage } from './sitePages'
import { storeOffersHelp, storeOffersTutorial } from './storeOffers'
import { tvOfferPage } from './tvOffer'
import { tyrePage, tyrePath } from './tyres'
import { walletHelp } from './walletHelp'

/**
 * Built as a page with one slot and then taken out again, so that the block has the form page
 * gives it but is served on its own.
 */
const coupon = page('cupom', {
  cupomtop: {
    type: 'cross-cupom',
    coupon: 'BEMVINDO15',
    title: '15% na primeira compra pelo app',
    isFirstLaunch: 'sim',
  },
}).cupomtop

/** The banner above the partner's markets. Its picture has no background: the app fills the width with colour. */
const groceryBanners = ({ draw }: Edition) => {
  // The suffix added to big below starts a query string, so the picture's address must come
  // without one.
  const { big } = draw.picture(['leaves', 'fruit'], 'Feira fresquinha', 'toda terça e sexta', {
    tint: 'green',
    size: [680, 200],
  })
  // Keyed by position with a component inside, unlike the pages built with page. The same answer
  // serves each :screen, as the handler doesn't read that parameter.
  return {
    top: {
      component: {
        type: 'tuk-single-banner',
        mobileImage: `${big}?ground=none`,
        backgroundColor: '#1a6540',
        height: 100,
      },
    },
  }
}

/** The offers of the day, and the picture that one brand shows above them. */
const offerPage = ({ draw }: Edition) =>
  page('offer', {
    contenttop1: {
      type: 'zemba-offer',
      children: dailyDeals.map((product) => ({ ...productItem(product), crmkey: 'oferta-do-dia' })),
    },
    contenttop2: {
      type: 'zemba-banner',
      children: [
        draw.picture(['headphone', 'tv'], 'Oferta Wow!', 'por pouco tempo', {
          tint: 'rose',
          size: [680, 180],
        }),
      ],
    },
  })

/**
 * Gathers what the page builders need from one request. The brand comes from the :brand parameter,
 * which the pages get from the path they are mounted on and the garage route from its own pattern.
 */
const editionOf = ({ req, var: { world, origin } }: BackEndContext): Edition => {
  const brand = req.param('brand') ?? ''
  const tone = toneOf(brand)
  // The drawings are bound here to the brand's colour and to the origin, so builders don't pass
  // either along.
  return { brand, tone, draw: drawings(tone.colour, origin), world, origin }
}

/** Whole pages: the app's own by fixed paths, then pages of the site, then the content above a category's products. */
const pages = backEnd()
  .get('/home', (context) => context.json(homePage(editionOf(context))))
  .get('/offer', (context) => context.json(offerPage(editionOf(context))))
  .get('/mercado/:screen', (context) => context.json(groceryBanners(editionOf(context))))
  .get('/kelm/onboarding', (context) => context.json(storeOffersTutorial(editionOf(context).draw)))
  .get('/tv-offer', (context) => context.json(tvOfferPage))
  .get(`/seller/${ownStore}/category`, (context) => context.json(storePage(editionOf(context))))
  .get('/:path{.+}', (context) => {
    // The pattern .+ also matches slashes, so a path such as 'categoria/moveis/sofas' arrives here
    // as one string.
    const path = context.req.param('path')
    const edition = editionOf(context)
    // A site page comes before a category with the same path. When neither gives a page, the
    // answer is an empty object with status 200, so a category without blocks above its products
    // is no error to the app.
    return context.json(findSitePage(path)?.publish(edition) ?? categoryPage(edition, path) ?? {})
  })

/** Single publications, each for one place in the app. */
const publication = backEnd()
  .get('/menu/sorvin', (context) => context.json(menu))
  .get('/cupomtop/*', (context) => context.json(coupon))
  .get('/modal-ivu/*', (context) => context.json(walletHelp))
  .get('/kelm-offer/:name', (context) => {
    // 'kelm-offer-helper-abc' becomes 'abc'. A name without that prefix is passed on unchanged.
    const screen = context.req.param('name').replace('kelm-offer-helper-', '')
    return context.json(storeOffersHelp(screen))
  })
  .get(`/:slot${tyrePath}`, (context) => {
    // The page is built for this origin and then one slot is picked from it; a slot it lacks gives
    // a 204.
    const slot = tyrePage(context.var.origin)[context.req.param('slot')]
    return slot ? context.json(slot) : context.body(null, 204)
  })
  .get('/:slot/:brand/garagem/:site', (context) => {
    const { slot, site } = context.req.param()
    // The brand isn't read from the parameters above, yet it matters: editionOf takes it from the
    // same path to choose the drawings' colour.
    const publication = garagePublication(slot, site, editionOf(context).draw)
    return publication ? context.json(publication) : context.body(null, 204)
  })
  .get(`/:path{.+/${ownStore}/category}`, (context) => context.json(ownStoreSettings))
  .get('/contenttop1/:brand/produto/*', (context) => {
    // The note depends on the s_term query; the part of the path after produto is not used.
    const note = authorNote(context.req.query('s_term') ?? '', context.var.origin)
    return note ? context.json(note) : context.body(null, 204)
  })
  .get('/:slot/:brand/hotsite/booktrends', (context) => {
    const shelf = topicShelves[context.req.param('slot')]
    return shelf ? context.json(shelf) : context.json({ error: 'Nada publicado' }, 404)
  })
  .get('/:type/:site/checkout', (context) => {
    // Just the type selects the text, so the :site part of the path has no effect on the answer.
    const content = checkoutTexts.get(context.req.param('type'))
    return content ? context.json({ component: { content } }) : context.json({ error: 'Nada publicado' }, 404)
  })
  .get('/*', (context) => context.json({ error: 'Nada publicado' }, 404))

/** What the shop's editors publish. */
export const publications = backEnd()
  .route('/tessik-api/publications/app/:brand', pages)
  .route('/tessik-api/publication/app', publication)
  .get('/tessik-api/page/:brand/:path{.+}', (context) => {
    // Uses the same lookup as the whole pages, so a page's title and its content come from one
    // entry. Categories are not tried here and give a 404.
    const found = findSitePage(context.req.param('path'))
    if (!found) return context.json({ error: 'Página não encontrada' }, 404)
    const { id, title } = found
    return context.json({ id, name: title, url: `/hotsite/${id}`, type: 'hotsite' })
  })
