import { createBackEnds } from '../../backends/app'
import { findProduct } from '../../backends/catalogue/products'
import { pageAt } from '../../backends/pages'
import { brandNames, type BrandKey } from '../../src/core/brand'
import { placeOutside } from './placeOutside'
import { screenOf } from './screenOf'

/** A deep link, or a path of the shop's site; pictures and web addresses are neither. */
const isLink = (text: string) =>
  /^[a-z]{4}:\/\//.test(text) || /^\/?(hotsite|categoria|busca|lojista|marca|produto)[/?]/.test(text)

/** All links in an answer, however deep. */
const linksIn = (value: unknown): string[] =>
  typeof value === 'string'
    ? [value].filter(isLink)
    : Object.values(value ?? {}).flatMap((part: unknown) => linksIn(part))

/** What a link leads to; undefined if that doesn't exist. */
function targetOf(link: string, brand: BrandKey) {
  const deepLink = link.includes('://') ? link : `${brand}://navigation/${link.replace(/^\//, '')}`
  const { screen, props = {} } = screenOf(deepLink, brand) ?? {}
  const { slugURL = '', id = '' } = props as { slugURL?: string; id?: string }
  if (screen === 'Hotsite') return pageAt(slugURL)
  if (screen === 'ProductPage') return findProduct(id)
  return screen ?? placeOutside(deepLink, brand)
}

test.each(Object.entries(brandNames) as [BrandKey, string][])(
  'every link of the published pages that customers of %s can reach leads somewhere',
  async (brand, name) => {
    const backEnds = createBackEnds()
    const publications = 'http://back.ends/worlds/links/publications/tessik-api'
    const read = async (path: string) => {
      const answer = await backEnds.request(`${publications}/${path}`)
      return answer.ok ? linksIn(await answer.json()) : []
    }
    const found = new Set(await read('publication/app/menu/sorvin'))
    for (const link of await read(`publications/app/${name}/home`)) found.add(link)
    // The loop also visits links that are added while it runs.
    for (const link of found) {
      const [, page] = /(hotsite\/[\w-]+)/.exec(link) ?? []
      for (const next of page ? await read(`publications/app/${name}/${page}`) : []) found.add(next)
    }
    expect(found.size).toBeGreaterThan(100)
    expect([...found].filter((link) => !targetOf(link, brand))).toEqual([])
  },
)
