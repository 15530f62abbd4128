import { products } from '../catalogue/products'
import { backEnd } from '../world'
import { page, productItem } from './blocks'
import { servicePage, servicePages } from './services'
import { toneOf } from './brandTone'
import { campaigns } from './campaigns'
import { giftGuide, giftGuidePage } from './giftGuide'
import { homePage } from './home'
import { campaignPage, categoryPage } from './hotsites'
import { ownStore, ownStoreSettings, storePage } from './ownStore'
import { menu } from './menu'
import { newArrivals, newArrivalsPage } from './newArrivals'
import { tvOfferPage } from './tvOffer'
import { tyrePage, tyrePath } from './tyres'
import { walletHelp } from './walletHelp'
import { weeklyFinds, weeklyFindsPage } from './weeklyFinds'

const coupon = page('cupom', {
  cupomtop: {
    type: 'cross-cupom',
    coupon: 'BEMVINDO15',
    title: '15% na primeira compra pelo app',
    isFirstLaunch: 'sim',
  },
}).cupomtop

const storeOffersHelp = page('kelm-offer', {
  kelmoffer: {
    type: 'zemba-banner',
    title: 'Ofertas das lojas físicas',
    children: [{ title: 'Ative no app e informe seu CPF no caixa', linkUrl: 'kelm' }],
  },
}).kelmoffer

const offerPage = page('offer', {
  contenttop1: {
    type: 'zemba-offer',
    children: products
      .filter(({ centsBefore }) => centsBefore)
      .slice(5, 9)
      .map(productItem),
  },
})

/** What the shop's editors publish: whole pages by their path, and single publications. */
export const publications = backEnd()
  .get('/tessik-api/publications/app/:brand/:path{.+}', (context) => {
    const { brand, path } = context.req.param()
    const { world, origin } = context.var
    const tone = toneOf(brand)
    const campaign = campaigns.find(({ id }) => path.endsWith(id))
    const service = servicePages.find(({ id }) => path.split('/').at(-1) === id)
    if (service) return context.json(servicePage(tone, service, origin))
    if (path.endsWith(giftGuide)) return context.json(giftGuidePage(tone, brand, world, origin))
    if (path.endsWith(newArrivals)) return context.json(newArrivalsPage(tone, world, origin))
    if (path === 'home') return context.json(homePage(tone, world, origin))
    if (path === `seller/${ownStore}/category`) return context.json(storePage(tone, origin))
    if (path === 'offer') return context.json(offerPage)
    if (path === 'tv-offer') return context.json(tvOfferPage)
    if (path.endsWith(weeklyFinds)) return context.json(weeklyFindsPage(tone, world, origin))
    return context.json(
      campaign ? campaignPage(tone, campaign, origin) : (categoryPage(tone, path, origin) ?? {}),
    )
  })
  .get('/tessik-api/publication/app/:path{.+}', (context) => {
    const path = context.req.param('path')
    if (path === 'menu/sorvin') return context.json(menu)
    if (path.startsWith('cupomtop/')) return context.json(coupon)
    if (path.startsWith('modal-ivu/')) return context.json(walletHelp)
    if (path.endsWith(tyrePath)) {
      const slots = tyrePage(context.var.origin)
      const slot = path.slice(0, -tyrePath.length)
      return slots[slot] ? context.json(slots[slot]) : context.body(null, 204)
    }
    if (path.startsWith('kelm-offer/')) return context.json(storeOffersHelp)
    if (path.endsWith(`/${ownStore}/category`)) return context.json(ownStoreSettings)
    return context.json({ error: 'Nada publicado' }, 404)
  })
  .get('/tessik-api/page/:brand/:path{.+}', (context) => {
    const campaign = campaigns.find(({ id }) => context.req.param('path').endsWith(id))
    if (!campaign) return context.json({ error: 'Página não encontrada' }, 404)
    return context.json({
      id: campaign.id,
      name: campaign.title,
      url: `/hotsite/${campaign.id}`,
      type: 'hotsite',
    })
  })
