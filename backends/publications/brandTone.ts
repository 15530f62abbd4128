/** The editors' choices for each brand: its colour, its tone, and what its home starts with. */
export const brandTones = {
  ovrana: {
    colour: 'e60014',
    daily: 'oferta do dia',
    hot: 'corra que ainda dá tempo',
    slides: [750, 536],
    first: 'semana-da-casa',
    favourite: 'livros',
  },
  tekamar: {
    colour: '0433ff',
    daily: 'Oferta Wow!',
    hot: 'Ofertas da hora',
    slides: [750, 536],
    first: 'smart-friday',
    favourite: 'informatica',
  },
  pilostra: {
    colour: 'ff6914',
    daily: 'Loucuras do dia',
    hot: 'Loucuras do dia',
    slides: [750, 750],
    first: 'esquenta-eletro',
    favourite: 'eletroportateis',
  },
  vrunela: {
    colour: '4d1d78',
    daily: 'Barato do dia',
    hot: 'corra que ainda dá tempo',
    slides: [750, 536],
    first: 'volta-as-aulas',
    favourite: 'brinquedos',
  },
} satisfies Record<string, BrandTone>

export type BrandTone = {
  colour: string
  daily: string
  hot: string
  /** The size of the pictures in the home's slideshow. */
  slides: [width: number, height: number]
  /** The first campaign on the home. */
  first: string
  /** The department whose products have a shelf of their own. */
  favourite: string
}

export const toneOf = (brandName: string): BrandTone =>
  Object.hasOwn(brandTones, brandName)
    ? brandTones[brandName as keyof typeof brandTones]
    : brandTones.pilostra
