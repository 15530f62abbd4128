// Proves of each built bundle that it is its brand's, registers its screens, and that those draw with answers of the back ends.
// `npm run phone -- pilo` checks one brand.
import { serve } from '@hono/node-server'
import { existsSync } from 'node:fs'
import type { AddressInfo } from 'node:net'
import { createBackEnds } from '../../backends/app'
import { SimulatedShell } from '../../preview/shell'
import { brandKeys, type BrandKey } from '../../src/core/brand/brands'
import { screenNames } from '../../preview/shell/screens'
import { openings, type Opening } from './openings'
import { startBundle } from './startBundle'

const server = serve({ fetch: createBackEnds().fetch, port: 0 })
const { port } = server.address() as AddressInfo
const only = process.argv[3]
const built = brandKeys.filter((brand) => (only ? brand === only : existsSync(bundleOf(brand))))
const faults = built.length ? [] : ['No bundle is built: run `npm run bundle` first']

for (const brand of built) {
  const names = screenNames(brand)
  for (const [name, opening] of Object.entries(openings)) {
    const { screen = name } = opening
    if (!names.includes(screen) || (opening.brand ?? brand) !== brand) continue
    const { shows, modules = Infinity } = opening
    const { phone, started, opened, run } = await openScreen(brand, screen, opening)
    const missing = names.filter((name) => !phone.screens().includes(name))
    if (missing.length) faults.push(`${brand}: not registered: ${missing.join(', ')}`)
    const { brand: running } = phone.read('appInfo') as { brand: string }
    if (running !== brand) faults.push(`${brand}: the bundle is of ${running}`)
    if (!opened)
      faults.push(
        `${brand} ${name}: never showed "${shows}" but ${JSON.stringify(phone.texts().slice(0, 8))}`,
      )
    if (run > modules) faults.push(`${brand} ${name}: ${run} modules ran before it showed, ${modules} may`)
    faults.push(...phone.strayWords().map((words) => `${brand} ${name}: "${words}" lies in no text`))
    faults.push(...phone.errors.map((error) => `${brand} ${name}: ${error}`))
    console.log(
      `${opened ? '✓' : '✗'} ${brand} ${name}: ${started} modules run at start, ${run} when it showed`,
    )
  }
}
server.close()
if (faults.length) console.error(faults.join('\n'))
process.exit(faults.length ? 1 : 0)

function bundleOf(brand: BrandKey) {
  return `dist/phone/${brand}/index.android.bundle`
}

async function openScreen(brand: BrandKey, screen: string, { customer, props, shows }: Opening) {
  const shell: SimulatedShell = new SimulatedShell({
    brand,
    customer,
    backEnds: `http://localhost:${port}/worlds/${brand}`,
    stack: { show: (name, properties) => phone.open(name, properties), close: () => undefined },
    deliver: (event, payload) => phone.emit(event, payload),
  })
  const device = {
    shellModule: (name: string) => shell.modules[name],
    storage: shell.storage,
    openLink: shell.openLink,
    leave: shell.leave,
  }
  const phone = startBundle(bundleOf(brand), () => device)
  const started = phone.modulesRun()
  shell.open(screen, props)
  const opened = await soon(() => phone.texts().includes(shows))
  return { phone, started, opened, run: phone.modulesRun(shows) }
}

async function soon(holds: () => boolean) {
  for (const start = Date.now(); Date.now() - start < 10_000;) {
    if (holds()) return true
    await new Promise((resolve) => setTimeout(resolve, 5))
  }
  return false
}
