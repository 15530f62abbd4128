import { pictureOf } from './catalogue/cells'
import { findProduct, products } from './catalogue/products'
import { backEnd } from './world'

/** The product that a video is about, found by the video's id, or else any product. */
const subjectOf = (videoId: string) => {
  const number = Number(videoId.replace(/\D/g, '')) || videoId.length
  return findProduct(videoId) ?? products[(number * 7) % products.length]!
}

/** The public video platform: playlists, thumbnails, and a player that only shows a still picture. */
export const videos = backEnd()
  .get('/youtube/v3/playlistItems', (context) => {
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
  .get('/vi/:id/:quality', (context) =>
    context.redirect(pictureOf(subjectOf(context.req.param('id')), context.var.origin)),
  )
  .get('/embed/:id', (context) => {
    const videoId = context.req.param('id')
    const product = subjectOf(context.req.query('list') ?? videoId)
    return context.html(playerPage(pictureOf(product, context.var.origin), product.name))
  })
  .get('/iframe_api', (context) =>
    context.body(playerScript(context.req.url.replace(/\/iframe_api.*/, '')), 200, {
      'Content-Type': 'text/javascript',
    }),
  )

const playerPage = (picture: string, title: string) => `<!doctype html><meta charset="utf-8">
<style>
  body { margin: 0; height: 100vh; background: #111 url(${picture}) center/cover no-repeat; color: white; font: 14px sans-serif }
  p { margin: 0; padding: 10px; background: #0009 }
  i { position: absolute; bottom: 0; left: 0; width: 35%; height: 4px; background: red }
</style>
<p>${title.replaceAll('<', '&lt;')}</p><i></i>`

/** The part of the platform's player API that the app uses. */
const playerScript = (server: string) => `
window.YT = { Player: function (id, { videoId, playerVars, events }) {
  const frame = document.createElement('iframe')
  frame.src = '${server}/embed/' + encodeURIComponent(videoId || playerVars.list)
  frame.style = 'border: 0; width: 100%; height: 100%'
  frame.onload = () => { events.onReady(); events.onStateChange({ data: 1 }) }
  document.getElementById(id).replaceWith(frame)
} }
onYouTubeIframeAPIReady()`
