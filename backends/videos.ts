import { products } from './catalogue/products'
import { pictureOf } from './catalogue/cells'
import { backEnd } from './world'

/** The public video platform: the items of a playlist. */
export const videos = backEnd().get('/youtube/v3/playlistItems', (context) => {
  const { playlistId, maxResults = '5' } = context.req.query()
  const items = products.slice(0, Number(maxResults)).map((product, index) => ({
    id: `${playlistId}-${index + 1}`,
    snippet: {
      title: `Conheça: ${product.name}`,
      resourceId: { videoId: `video${index + 1}` },
      thumbnails: { high: { url: pictureOf(product, context.var.origin) } },
    },
  }))
  return context.json({ items })
})
