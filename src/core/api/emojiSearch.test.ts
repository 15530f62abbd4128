/*
 * Follows an emoji search in its two steps: the text becomes a tag with a product count, then the
 * tag gives pages of products. The failing cases show what remains when the search does not
 * answer.
 */
import { startPhone } from '../../../testing/phone'
import { SearchService } from './emojiSearch'

test('an emoji text gives its tag with the number of products, and then the products page by page', async () => {
  const phone = startPhone()
  const service = new SearchService('search')
  const { tag = '', totalIds = 0, aggregations } = await service.getEmojiTagInfo('😀')
  expect(tag).toBe('sl-emoji-U+1F600')
  expect(totalIds).toBeGreaterThan(12)
  expect(aggregations).toEqual([])

  const { products, newOffset } = await service.fetchProductFromEmojiSearch(tag, 12, 24)
  expect(products).toHaveLength(12)
  expect(newOffset).toBe(36)
  // Takes the last search, since looking up the tag's details above has already sent one.
  const search = (await phone.requests()).findLast(({ path }) => path === '/search/search')
  expect(search?.query).toMatchObject({ limit: '12', offset: '24' })
})

test('a text without a tag is not searched; a failed search leaves the tag alone', async () => {
  const phone = startPhone({
    remoteConfigs: { features: { emojiSearch: { extras: { emojiTagPrefix: 'e-' } } } },
  })
  const service = new SearchService('search')
  // An empty text has an empty tag, even with a prefix configured, and the service returns before
  // asking the back end.
  expect(await service.getEmojiTagInfo('')).toEqual({})
  expect(await phone.requests()).toEqual([])
  await phone.breakBackEnd({ match: '/search', status: 500 })
  expect(await service.getEmojiTagInfo('©')).toEqual({ tag: 'e-A9' })
  // The offset moves on even when the search fails: 48 + 24 = 72.
  expect(await service.fetchProductFromEmojiSearch('e-A9', 24, 48)).toEqual({ products: [], newOffset: 72 })
})
