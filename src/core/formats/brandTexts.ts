import type { BrandKey } from '../brand'

type Texts = Record<'hello' | 'login' | 'dailyOffer' | 'hotOffer' | 'delivery', string>

const texts: Record<BrandKey, Texts> = {
  ovra: {
    hello: 'olá, seja bem-vindo',
    login: 'faça seu login ou cadastre-se para ver ofertas incríveis escolhidas só pra você',
    dailyOffer: 'oferta do dia',
    hotOffer: 'corra que ainda dá tempo',
    delivery: 'pela Ovrana',
  },
  teka: {
    hello: 'Olá, seja bem-vindo',
    login: 'Faça seu login ou cadastre-se para ver ofertas incríveis escolhidas só pra você',
    dailyOffer: 'Oferta Wow!',
    hotOffer: 'Ofertas da hora',
    delivery: 'pelo Tekamar',
  },
  pilo: {
    hello: 'Olá, seja bem-vindo',
    login: 'Faça seu login ou cadastre-se para ver ofertas incríveis escolhidas só pra você',
    dailyOffer: 'Loucuras do dia',
    hotOffer: 'Loucuras do dia',
    delivery: 'pelo Pilostra',
  },
  vrun: {
    hello: 'olá, seja bem-vindo',
    login: 'faça seu login ou cadastre-se para ver ofertas incríveis escolhidas só pra você',
    dailyOffer: 'Barato do dia \\o/ ',
    hotOffer: 'corra que ainda dá tempo',
    delivery: 'pelo Vrunela',
  },
}
const textOf = (brand: string, name: keyof Texts) => texts[brand as BrandKey]?.[name] ?? ''

export const getHomeLoginHelloText = (brand: string) => textOf(brand, 'hello')
export const getHomeLoginDescriptionText = (brand: string) => textOf(brand, 'login')
export const getDailyOfferTitle = (brand: string) => textOf(brand, 'dailyOffer')
export const getHotOfferTitle = (brand: string) => textOf(brand, 'hotOffer')
/** Who delivers, as in "vendido e entregue pelo Pilostra". */
export const deliveryByMessage = (brand: string) => textOf(brand, 'delivery')
