/*
 * Serves every picture as SVG text, whatever ending its address has. A handler takes its values
 * from the path, has a drawing function or a lookup make the text, and sends it with the shared
 * headers. Routes are tried in the order they are added, so the general ones with a shape and a
 * colour must stay last: placed earlier, they would also catch addresses such as those of icons
 * and markets.
 */
import { Hono } from 'hono'
import { sellers, storeChain } from '../catalogue/sellers'
import { drawMarketLogo } from '../grocery/drawMarketLogo'
import { groceryMarkets } from '../grocery/markets'
import { drawBanner, noShapes } from './drawBanner'
import { brandLogos, drawLogo } from './drawLogo'
import { drawCutout, drawIcon, drawPicture } from './drawPicture'
import { garagePicture } from './garagePage'
import { serverPictures } from './imageServer'
import { drawEventStamp, drawStamp } from './drawStamp'

/**
 * The age is in seconds: 86400 is one day.
 */
const headers = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' }

/** The shop's pictures, drawn when they are asked for. */
export const pictures = new Hono()
  .get('/banner/:size/:colour/:shapes/:title/:text', (context) => {
    // Only the text, as the last part of the path, can carry the .svg ending that is cut off
    // below.
    const { size, colour, shapes, title, text } = context.req.param()
    // A size of 600x200 gives both numbers; with 600 alone, the height stays 320.
    const [width = 750, height = 320] = size.split('x').map(Number)
    const banner = {
      title,
      text: text.replace(/\.svg$/, ''),
      colour: `#${colour}`,
      shapes: shapes === noShapes ? [] : shapes.split('+'),
      width,
      height,
      isClear: context.req.query('ground') === 'none',
    }
    return context.body(drawBanner(banner), 200, headers)
  })
  .get('/tessik/2019/11/04/:name', (context) => {
    const picture = serverPictures.get(context.req.param('name'))
    return picture ? context.body(picture, 200, headers) : context.notFound()
  })
  .on('GET', ['/harrowfin/static/:name', '/harrowfin/static/categories/:name'], (context) => {
    // Both paths end in the same parameter, so one handler serves them.
    const picture = garagePicture(context.req.param('name'))
    return picture ? context.body(picture, 200, headers) : context.notFound()
  })
  .get('/tessik/:year/:month/:day/:name{ivu\\d+.png}', (context) =>
    context.body(drawStamp(parseInt(context.req.param('name').slice(3))), 200, headers),
  )
  .get('/logos/:brand/logo.png', (context) =>
    context.body(drawLogo(brandLogos[context.req.param('brand')] ?? 'Loja'), 200, headers),
  )
  .get('/logos/:brand/marketplace/logo/grande/:file', (context) => {
    // The chain itself is searched along with the sellers, after them.
    const seller = [...sellers, storeChain].find(({ id }) => context.req.param('file') === `${id}.jpg`)
    return seller ? context.body(drawLogo(seller.name), 200, headers) : context.notFound()
  })
  .get('/logos/:brand/:shop/img/_staging/aniversario.png', (context) =>
    context.body(drawEventStamp(), 200, headers),
  )
  .get('/market/:file', (context) => {
    const market = groceryMarkets.find(({ id }) => context.req.param('file') === `${id}.svg`)
    return market ? context.body(drawMarketLogo(market.id, market.name), 200, headers) : context.notFound()
  })
  .get('/cutout/:shape/:colour', (context) => {
    // Colours come without their #, which in an address would begin the fragment: 2b6f9e.svg
    // becomes #2b6f9e.
    const { shape, colour } = context.req.param()
    return context.body(drawCutout(shape, `#${colour.replace(/\.svg$/, '')}`), 200, headers)
  })
  .get('/icon/:shape', (context) =>
    context.body(drawIcon(context.req.param('shape').replace(/\.svg$/, '')), 200, headers),
  )
  .get('/:shape/:view/:colour', (context) => {
    // A view that drawPicture doesn't know shows the product from the front.
    const { shape, view, colour } = context.req.param()
    return context.body(drawPicture(shape, `#${colour.replace(/\.svg$/, '')}`, view), 200, headers)
  })
  .get('/:shape/:colour', (context) => {
    const { shape, colour } = context.req.param()
    return context.body(drawPicture(shape, `#${colour.replace(/\.svg$/, '')}`), 200, headers)
  })
