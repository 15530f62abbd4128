// Checks each built bundle: it belongs to its brand, registers its screens, and draws them with the back ends' answers.
// `npm run phone -- pilo ios` checks one brand, or one system, or both.
import { serve } from '@hono/node-server'
import { existsSync } from 'node:fs'
import type { AddressInfo } from 'node:net'
import { createBackEnds } from '../../backends/app'
import { SimulatedShell } from '../../preview/shell'
import { brandKeys, type BrandKey } from '../../src/core/brand/brands'
import { screenNames } from '../../preview/shell/screens'
import type { SystemName } from '../../testing/systemModules'
import { openings, type Opening } from './openings'
import { startBundle } from './startBundle'

type Build = { brand: BrandKey; system: SystemName }
const systems: SystemName[] = ['android', 'ios']

const server = serve({ fetch: createBackEnds().fetch, port: 0 })
const { port } = server.address() as AddressInfo
const words = process.argv.slice(3)
const named = <Name extends string>(all: readonly Name[]) => {
  const chosen = all.filter((name) => words.includes(name))
  return chosen.length ? chosen : all
}
const built = named(brandKeys)
  .flatMap((brand) => named(systems).map((system) => ({ brand, system })))
  .filter((one) => existsSync(bundleOf(one)))
const faults = built.length ? [] : ['No bundle is built: run `npm run bundle` first']

for (const build of built) {
  const { brand, system } = build
  const names = screenNames(brand)
  for (const [name, opening] of Object.entries(openings)) {
    const { screen = name } = opening
    if (!names.includes(screen) || (opening.brand ?? brand) !== brand) continue
    const { shows, modules } = opening
    const most = modules?.[system] ?? Infinity
    const { phone, started, opened, run } = await openScreen(build, screen, opening)
    const fail = (...what: string[]) =>
      faults.push(...what.map((one) => `${brand} on ${system}, ${name}: ${one}`))
    const missing = names.filter((name) => !phone.screens().includes(name))
    if (missing.length) fail(`not registered: ${missing.join(', ')}`)
    const { brand: running } = phone.read('appInfo') as { brand: string }
    if (running !== brand) fail(`the bundle is of ${running}`)
    if (!opened) fail(`never showed "${shows}" but ${JSON.stringify(phone.texts().slice(0, 8))}`)
    else if (system === 'ios' && !phone.isClear(shows)) fail('lies under the clock')
    if (run > most) fail(`${run} modules ran before it showed, ${most} may`)
    fail(...phone.strayWords().map((words) => `"${words}" lies in no text`), ...phone.errors)
    console.log(
      `${opened ? '✓' : '✗'} ${brand} on ${system}, ${name}: ${started} modules run at start, ${run} when it showed`,
    )
  }
}
server.close()
if (faults.length) console.error(faults.join('\n'))
process.exit(faults.length ? 1 : 0)

function bundleOf({ brand, system }: Build) {
  return `dist/phone/${brand}/index.${system}.bundle`
}

async function openScreen(build: Build, screen: string, { customer, props, shows }: Opening) {
  const { brand, system } = build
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
  const phone = startBundle(bundleOf(build), system, () => device)
  const started = phone.modulesRun()
  shell.open(screen, props)
  const opened = await soon(() => phone.texts().includes(shows))
  return { phone, started, opened, run: phone.modulesRun(shows) }
}

async function soon(holds: () => boolean) {
  for (const start = Date.now(); Date.now() - start < 30_000;) {
    if (holds()) return true
    await new Promise((resolve) => setTimeout(resolve, 5))
  }
  return false
}
