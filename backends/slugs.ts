import { pageAt } from './pages'
import { backEnd } from './world'

/** Tells what lies at a path of the shop's site. */
export const slugs = backEnd().get('/slug/:brand/url/:path{.+}', (context) => {
  const page = pageAt(context.req.param('path') + new URL(context.req.url).search)
  return page ? context.json(page) : context.json({ error: 'Página não encontrada' }, 404)
})
