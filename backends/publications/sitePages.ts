import type { page } from './blocks'
import { campaigns } from './campaigns'
import { couponsPage } from './coupons'
import { discoverPage } from './discover'
import type { Edition } from './edition'
import { firstChapterPage } from './firstChapter'
import { giftGuidePage } from './giftGuide'
import { campaignPage } from './hotsites'
import { newArrivalsPage } from './newArrivals'
import { playPage } from './play'
import { servicePage, servicePages } from './services'
import { weeklyFindsPage } from './weeklyFinds'
import { yourOpinionPage } from './yourOpinion'

type SitePage = {
  /** The last part of its address, as in `hotsite/achados-da-semana`. */
  id: string
  title: string
  publish: (edition: Edition) => ReturnType<typeof page>
}

/** The editors' pages on the site. Pages added here are available in every brand. */
const sitePages: SitePage[] = [
  { id: 'achados-da-semana', title: 'Achados da Semana', publish: weeklyFindsPage },
  { id: 'cupons-e-ofertas', title: 'Cupons e Ofertas', publish: couponsPage },
  { id: 'guia-de-presentes', title: 'Guia de Presentes', publish: giftGuidePage },
  { id: 'vitrine-de-novidades', title: 'Vitrine de Novidades', publish: newArrivalsPage },
  { id: 'jogue-e-descubra', title: 'Jogue e Descubra', publish: playPage },
  { id: 'para-descobrir', title: 'Para descobrir', publish: discoverPage },
  { id: 'sua-opiniao', title: 'Sua Opinião', publish: yourOpinionPage },
  { id: 'o-ultimo-trem-capitulo-1', title: 'O Último Trem: capítulo 1', publish: firstChapterPage },
  ...campaigns.map((campaign) => ({
    ...campaign,
    publish: (edition: Edition) => campaignPage(edition, campaign),
  })),
  ...servicePages.map((service) => ({
    ...service,
    publish: (edition: Edition) => servicePage(edition, service),
  })),
]

export const findSitePage = (path: string) => sitePages.find(({ id }) => id === path.split('/').at(-1))
