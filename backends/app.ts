import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { ads } from './ads'
import { cart } from './cart'
import { composition } from './composition'
import { customers } from './customers'
import { events } from './events'
import { freight } from './freight'
import { history } from './history'
import { inbox } from './inbox'
import type { BackEndName } from './names'
import { offers } from './offers'
import { pictures } from './pictures'
import { places } from './places'
import { postalCodes } from './postalCodes'
import { publications } from './publications'
import { ranking } from './ranking'
import { recommendations } from './recommendations'
import { search } from './search'
import { segments } from './segments'
import { slugs } from './slugs'
import { stores } from './stores'
import { subscription } from './subscription'
import { videos } from './videos'
import { wishlist } from './wishlist'
import { World, type backEnd, type Fault } from './world'

/** Each back end under its name in the addresses. */
const backEnds: Record<BackEndName, ReturnType<typeof backEnd>> = {
  ads,
  cart,
  composition,
  customers,
  events,
  freight,
  history,
  inbox,
  offers,
  places,
  'postal-codes': postalCodes,
  publications,
  ranking,
  recommendations,
  search,
  segments,
  slugs,
  stores,
  subscription,
  videos,
  wishlist,
}

/** All simulated back ends as one HTTP application. Each world keeps its own data under /worlds/<name>. */
export function createBackEnds() {
  const worlds = new Map<string, World>()
  const worldOf = (name: string) => {
    const world = worlds.get(name) ?? new World(name)
    worlds.set(name, world)
    return world
  }

  const app = new Hono<{ Variables: { world: World; origin: string } }>({ strict: false })
  app.use(cors({ origin: '*' }))
  app.route('/pictures', pictures)
  app.use('/worlds/:world/*', async (context, next) => {
    context.set('world', worldOf(context.req.param('world')))
    context.set('origin', new URL(context.req.url).origin)
    await next()
  })

  app.post('/worlds/:world/control', async (context) => {
    context.var.world.faults.push(await context.req.json<Fault>())
    return context.body(null, 204)
  })
  app.delete('/worlds/:world/control', (context) => {
    context.var.world.faults = []
    return context.body(null, 204)
  })
  app.put('/worlds/:world/clock', async (context) => {
    context.var.world.setClock((await context.req.json<{ now: string }>()).now)
    return context.body(null, 204)
  })
  app.get('/worlds/:world/requests', (context) => context.json(context.var.world.requests))
  app.delete('/worlds/:world', (context) => {
    worlds.delete(context.req.param('world'))
    return context.body(null, 204)
  })

  for (const [name, routes] of Object.entries(backEnds)) {
    app.use(`/worlds/:world/${name}/*`, async (context, next) => {
      const { world } = context.var
      const { method, url } = context.req
      const { pathname, search } = new URL(url)
      const path = pathname.slice(`/worlds/${world.name}`.length)
      const query = context.req.query()
      const text = await context.req.raw.clone().text()
      world.requests.push({ method, path, query, body: readJson(text) })
      const fault = world.takeFault(`${method} ${path}${decode(search)}`)
      if (fault?.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay))
      if (fault?.status === undefined && fault?.body === undefined) return next()
      const body = typeof fault.body === 'string' ? fault.body : JSON.stringify(fault.body ?? {})
      return new Response(body, {
        status: fault.status ?? 200,
        headers: { 'Content-Type': 'application/json' },
      })
    })
    app.route(`/worlds/:world/${name}`, routes)
  }
  return app
}

function readJson(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined
  } catch {
    return text
  }
}

function decode(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
