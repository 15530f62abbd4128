/*
 * Checks the picture sets of the four brands: which names they hold, when a picture is loaded and
 * where the fetched ones come from. The expected names are texts split at spaces, combined from
 * groups that several brands share.
 */
import { createBackEnds } from '../../../../backends/app'
import { imageIndex } from './imageIndex'
import { hostOf } from '../hostOf'
import { ovraImages } from './ovra'
import { piloImages } from './pilo'
import { tekaImages } from './teka'
import { vrunImages } from './vrun'

/**
 * Holds 34 names, all that vrun has. The space at the end of each joined piece keeps two names
 * from running together.
 */
const everywhere =
  'arrow arrowBack arrowBold account calendar carrinho cartPopup checkedBox checkmark checkNps clear ' +
  'compartilhar curtirCinza gps heartEmpty heartFilled icoPlay icoPlayOrange icoSlider noMessage pin refresh ' +
  'rocket redArrow search star timelineItem timelineLastItem uncheckedBox youtubePlay seloSuperCashback ' +
  'seloPatrocionado menu_knowYou whishlist_placeholder'
const offers = 'filter menu_dailyOfferBadge seloPrimeCell'
const inStores =
  'iconAdd iconRemove iconStore iconStoreMap kelm_discountActivated kelm_discountActivatedFistTime ' +
  'kelm_offerBannerPin kelm_step01 kelm_step02 kelm_step03 kelmstore_map seloPNLH menu_bannerKelmBg'

// The counts are sums of the groups: ovra has 34 + 3 + 13 = 50, teka 34 + 3 + 4 = 41, pilo 34 + 3
// + 2 = 39.
test.each([
  ['ovra', ovraImages, 50, `${everywhere} ${offers} ${inStores}`],
  ['teka', tekaImages, 41, `${everywhere} ${offers} binoculos dislike like livroLike`],
  ['pilo', piloImages, 39, `${everywhere} ${offers} menu_icoHeartOff menu_icoHeartOn`],
  ['vrun', vrunImages, 34, everywhere],
])('%s has exactly its pictures, each under its name', (_brand, images, count, names) => {
  const index = imageIndex(images)
  expect(Object.keys(index).sort()).toEqual(names.split(' ').sort())
  expect(Object.keys(index)).toHaveLength(count)
  // Looks for the name in the picture's own address, so that a loader returning some other picture
  // is noticed.
  for (const [name, picture] of Object.entries(index)) expect(JSON.stringify(picture)).toContain(`/${name}`)
})

test('a picture loads when its name is read, not before', () => {
  const loaded = () => Object.keys(require.cache).filter((file) => file.endsWith('.png'))
  // Clears the modules that earlier tests loaded; their pictures would otherwise already be in the
  // cache.
  jest.resetModules()
  const index = imageIndex(piloImages)
  expect(loaded()).toEqual([])
  expect(index.star).toBeTruthy()
  expect(loaded()).toEqual([expect.stringContaining('/star.png')])
})

test.each([
  ['menu_bannerKelmBg', 'menu_bannerKelmBg3x.png'],
  ['menu_knowYou', 'menu_knowYou3x.jpg'],
  ['whishlist_placeholder', 'whishlist_placeholder3x.png'],
] as const)('ovra fetches %s, which the simulated server holds', async (name, file) => {
  expect(ovraImages[name]()).toEqual({ uri: `${hostOf('images', 'ovra')}/tessik/2019/11/04/${file}` })
  // The simulated server offers the same path under '/pictures' and answers with an SVG, whatever
  // the file's ending says.
  const answer = await createBackEnds().request(`/pictures/tessik/2019/11/04/${file}`)
  expect(answer.headers.get('Content-Type')).toBe('image/svg+xml')
})
