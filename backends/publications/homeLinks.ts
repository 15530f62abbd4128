import { departments } from '../catalogue/departments'
import type { Edition } from './edition'

/** The scheme of a brand's deep links is the beginning of its name. */
const schemeOf = ({ brand }: Edition) => `${brand.slice(0, 4)}://`

/** The home's departments: icons in one colour, or large pictures in the brand with square slides. */
export function topDepartments(edition: Edition) {
  const { draw, tone } = edition
  const isPictured = tone.slides[0] === tone.slides[1]
  return {
    type: 'top-departamentos',
    containerTitle: 'Todas as lojas',
    link: `${schemeOf(edition)}menu`,
    children: departments.slice(0, 8).map(({ id, title: name, kinds: [kind] }, index) => {
      const shape = kind?.picture ?? 'bag'
      const isBackgroundImage = isPictured && index % 4 < 2
      return {
        name,
        link: `${schemeOf(edition)}navigation/categoria/${id}`,
        image: isBackgroundImage
          ? draw.scene([shape], { size: [360, 360] })
          : (isPictured ? draw.cutout : draw.icon)(shape),
        isBackgroundImage,
        crmkey: `departamento-${id}`,
      }
    }),
  }
}

/** Links to the customer's account and to help. */
export function accountLinks(edition: Edition) {
  const scheme = schemeOf(edition)
  const list = (listTitle: string, links: [itemTitle: string, url: string][]) => ({
    listTitle,
    _id: listTitle,
    children: links.map(([itemTitle, url]) => ({ _id: itemTitle, itemTitle, url })),
  })
  return {
    type: 'account-config-wrapper',
    children: [
      list('Sua conta', [
        ['Meus pedidos', `${scheme}orders`],
        ['Favoritos', `${scheme}favorites`],
        ['Vales e cupons', `${scheme}vouchers`],
        ['Notificações', `${scheme}inbox`],
      ]),
      list('Ajuda', [
        ['Cartão da loja', `${scheme}finance`],
        ['Avalie o app na AppStore', 'https://lojas.example/app-ios'],
        ['Avalie o app no GooglePlay', 'https://lojas.example/app-android'],
      ]),
    ],
  }
}

/** Greets customers, and tells visitors the advantages of an account. */
export const personalBanner = ({ draw }: Edition) => ({
  type: 'banner-personal',
  imgMobileLogin: draw.scene([], { size: [750, 320] }),
  imgMobileLogout: draw.banner(['teddy', 'shoe'], 'Crie sua conta', 'e acompanhe seus pedidos').big,
  linkBannerLogin: 'hotsite/cupons-e-ofertas',
  linkBannerLogout: 'hotsite/semana-da-casa',
  textRow2: 'separamos estas ofertas',
  textRow3: 'pra você',
  textLight: 'texto claro',
  textSize: 'P',
})
