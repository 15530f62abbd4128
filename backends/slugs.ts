import { departments } from './catalogue/departments'
import { campaigns } from './publications/campaigns'
import { backEnd } from './world'

const pages = departments.flatMap((department) => [
  page('category', `categoria/${department.id}`, department.id, department.title, []),
  ...department.kinds.map((kind) =>
    page('category', `categoria/${department.id}/${kind.id}`, kind.id, kind.title, [
      { id: department.id, name: department.title },
    ]),
  ),
])

/** Tells what lies at a path of the shop's site: a category, a campaign or a search. */
export const slugs = backEnd().get('/slug/:brand/url/:path{.+}', (context) => {
  const path = context.req.param('path').replace(/\/$/, '')
  if (/^busca/.test(path)) {
    const content = context.req.query('s_term') ?? path.split('/')[1] ?? ''
    const term = encodeURIComponent(content)
    return context.json({
      ...page('search', `busca?s_term=${term}&sourcetype=search`, '', content, []),
      content,
      seo: { canonical: `/busca/${term}`, h1: content },
    })
  }
  const known = pages.find(({ url }) => url === `/${path}`)
  const campaign = campaigns.find(({ id }) => path.endsWith(id))
  if (known) return context.json(known)
  if (campaign) return context.json(page('hotsite', path, campaign.id, campaign.title, []))
  return context.json({ error: 'Página não encontrada' }, 404)
})

function page(type: string, path: string, id: string, name: string, parents: { id: string; name: string }[]) {
  const url = `/${path}`
  return { type, id, name, url, seo: { canonical: url, title: name }, breadcrumb: [...parents, { id, name }] }
}
