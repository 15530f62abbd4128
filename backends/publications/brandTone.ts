/** What editors know of each brand: its colour and how it speaks. */
export const brandTones = {
  ovrana: { colour: 'e60014', daily: 'oferta do dia', hot: 'corra que ainda dá tempo' },
  tekamar: { colour: '0433ff', daily: 'Oferta Wow!', hot: 'Ofertas da hora' },
  pilostra: { colour: 'ff6914', daily: 'Loucuras do dia', hot: 'Loucuras do dia' },
  vrunela: { colour: '4d1d78', daily: 'Barato do dia', hot: 'corra que ainda dá tempo' },
}
export type BrandTone = (typeof brandTones)[keyof typeof brandTones]

export const toneOf = (brandName: string) =>
  Object.hasOwn(brandTones, brandName)
    ? brandTones[brandName as keyof typeof brandTones]
    : brandTones.pilostra
