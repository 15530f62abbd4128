import { cors } from 'hono/cors'
import { backEnds } from './backEnds'
import { pictures } from './pictures'
import { recordAndBreak } from './recordAndBreak'
import { World, backEnd, type Fault } from './world'

/** All simulated back ends as one HTTP application. Each world keeps its own data under /worlds/<name>. */
export function createBackEnds() {
  const worlds = new Map<string, World>()
  const worldOf = (name: string) => {
    const world = worlds.get(name) ?? new World(name)
    worlds.set(name, world)
    return world
  }

  const app = backEnd()
  app.use(cors({ origin: '*', exposeHeaders: ['x-experiment', 'x-tuk-integrity'] }))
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

  app.use('/worlds/:world/*', recordAndBreak)
  for (const [name, routes] of Object.entries(backEnds)) app.route(`/worlds/:world/${name}`, routes)
  return app
}
