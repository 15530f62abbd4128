import { setImmediate } from 'node:timers'
import { configure, render } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { DeviceEventEmitter, Linking } from 'react-native'
import { createBackEnds } from '../backends/app'
import type { PersonKey } from '../backends/people'
import { readable } from '../backends/recordAndBreak'
import type { AskedRequest, Fault } from '../backends/world'
import { screenProperties, SimulatedShell } from '../preview/shell'
import { installConfig, type ConfigDocument } from '../src/core/config'
import type { BrandKey } from '../src/core/brand'
import { ThemeProvider } from '../src/design_kit'
import { brandBootstrap, type BrandSetup } from '../src/host'
import { BrandScreenHost } from '../src/host/BrandScreenHost'
import { ScreenHost } from '../src/host/ScreenHost'
import { setDevice } from './currentDevice'

/** The address of the back ends in unit tests. */
export const world = 'http://back.ends/worlds/test'
// A busy machine needs more than the default of one second. Tests that pass don't take longer.
configure({ asyncUtilTimeout: 10_000 })

const brandSetups: Record<BrandKey, () => BrandSetup> = {
  ovra: () => (require('../src/host/brands/ovra') as { brandSetup: BrandSetup }).brandSetup,
  teka: () => (require('../src/host/brands/teka') as { brandSetup: BrandSetup }).brandSetup,
  pilo: () => (require('../src/host/brands/pilo') as { brandSetup: BrandSetup }).brandSetup,
  vrun: () => (require('../src/host/brands/vrun') as { brandSetup: BrandSetup }).brandSetup,
}

export type PhoneOptions = { brand?: BrandKey; customer?: PersonKey; remoteConfigs?: ConfigDocument }

/**
 * A phone for a unit test: the app in one brand, the simulated shell, and new back ends in the same process.
 * `open` draws a registered screen, `draw` any element in the brand's theme.
 */
export function startPhone({ brand = 'pilo', customer, remoteConfigs }: PhoneOptions = {}) {
  const backEnds = createBackEnds()
  const ask = (path: string, init?: RequestInit) => backEnds.fetch(new Request(`${world}${path}`, init))
  const held: { match: string; times: number; released: Promise<void> }[] = []
  let pending = 0
  globalThis.fetch = (address, init) => {
    const exchange = new Promise<Response>((resolve, reject) => {
      const abort = () => reject(new Error('Aborted'))
      if (init?.signal?.aborted) return abort()
      init?.signal?.addEventListener('abort', abort)
      const request = new Request(address, init)
      const line = `${request.method} ${request.url.replace(world, '')}`
      const hold = held.find(({ match }) => line.includes(match) || readable(line).includes(match))
      if (hold && !--hold.times) held.splice(held.indexOf(hold), 1)
      Promise.all([backEnds.fetch(request), hold?.released]).then(([answer]) => resolve(answer), reject)
    })
    const settle = () => {
      pending--
    }
    pending++
    exchange.then(settle, settle)
    return exchange
  }

  const shell = new SimulatedShell({
    brand,
    customer,
    backEnds: world,
    stack: {
      show(screen, properties) {
        const isOfBrand = brandSetups[brand]().modules.some(({ name }) => name === screen)
        const Host = isOfBrand ? BrandScreenHost : ScreenHost
        render(<Host {...(properties as Properties)} />)
      },
      close: () => undefined,
    },
    deliver: (event, payload) => DeviceEventEmitter.emit(event, payload),
  })
  setDevice({
    shellModule: (name) => shell.modules[name],
    storage: shell.storage,
    pasteboard: shell,
    openLink: shell.openLink,
    leave: shell.leave,
  })
  Linking.openURL = async (link) => shell.openLink(link)

  const configs = screenProperties({
    brand,
    screen: 'Test',
    backEnds: world,
    props: remoteConfigs && { remoteConfigs },
  })
  brandBootstrap(brandSetups[brand]())
  installConfig(configs.remoteConfigs, globalThis.appInfo.appVersion)
  // Resets the session that an earlier test left behind, without merging a visitor's saved products.
  shell.emit(customer ? 'userLogin' : 'userLogout', { ...shell.credentials(), temporaryWishlistId: '' })
  shell.calls.length = 0

  return {
    shell,
    open: shell.open,
    draw: (element: ReactElement) =>
      render(element, {
        wrapper: ({ children }) => <ThemeProvider theme={{ brand }}>{children}</ThemeProvider>,
      }),
    /** Changes or delays the answers to matching requests. */
    breakBackEnd: (fault: Fault) => ask('/control', { method: 'POST', body: JSON.stringify(fault) }),
    /** Holds back the answers to the next matching requests, by default to one, until the returned function runs. */
    holdBackEnd: (match: string, times = 1) => {
      let release = () => {}
      const released = new Promise<void>((resolve) => (release = resolve))
      held.push({ match, times, released })
      return () => release()
    },
    /** Resolves when all requests have been answered, and the answers have led to no further ones. */
    settled: async () => {
      for (let quiet = 0; quiet < 5; quiet = pending ? 0 : quiet + 1)
        await new Promise((resolve) => setImmediate(resolve))
    },
    /** All requests to the back ends, in order. */
    requests: async () => (await ask('/requests')).json() as Promise<AskedRequest[]>,
  }
}
type Properties = Parameters<typeof ScreenHost>[0]
