/*
 * Starts the gallery: reads the choices from the address, prepares the simulated shell, the brand
 * and its configuration, and then draws the page. The specimens rely on these globals, so drawing
 * comes last.
 */
import { createRoot } from 'react-dom/client'
import type { BrandKey } from '../../src/core/brand'
import { installConfig } from '../../src/core/config'
import { brandBootstrap } from '../../src/host'
import { screenProperties, SimulatedShell } from '../shell'
import { brandSetups } from '../device/brandSetups'
import { setSize } from '../device/setSize'
import { Gallery } from './Gallery'
import { playStates } from './playStates'
import type { Specimens } from './specimen'

/**
 * Without the eager option, the glob gives a function for each file that imports it when called.
 * So a specimen file isn't loaded before its section asks for it.
 */
const modules = import.meta.glob<{ specimens: Specimens }>('./specimens/*.tsx')
/**
 * The pattern removes the folders and the ending: './specimens/Badge.tsx' becomes 'Badge'. As the
 * functions are made once here, they stay the same across renders, which the effect in Component
 * depends on.
 */
const files = Object.fromEntries(
  Object.entries(modules).map(([file, load]) => [
    file.replace(/.*\/|\.tsx$/g, ''),
    async () => (await load()).specimens,
  ]),
)

/** Shows the kit's components: one or all, in one brand or side by side in the four, and in either release. */
async function start() {
  const wanted = new URLSearchParams(location.search)
  const brand = wanted.get('brand') as BrandKey | null
  const component = wanted.get('component')
  const release = wanted.get('release')
  // The body grows with the list of specimens, so the height is taken from the window instead.
  setSize(() => ({ width: document.body.clientWidth, height: window.innerHeight }))
  // The page with the four frames needs a brand to start with too. Each frame then starts with its
  // own.
  const running = brand ?? 'pilo'
  const backEnds = `${location.origin}/worlds/gallery`
  const stack = { show: () => undefined, close: () => undefined }
  window.shell = new SimulatedShell({ brand: running, backEnds, stack, customer: 'ana' })
  const { brandSetup } = await brandSetups[running]()
  brandBootstrap(brandSetup)
  const { remoteConfigs } = screenProperties({ brand: running, screen: 'Gallery', backEnds })
  installConfig(remoteConfigs, globalThis.appInfo.appVersion)

  // Wraps fetch before anything is drawn, so that the specimens' first requests already pass
  // through it.
  playStates()

  createRoot(document.getElementById('gallery')!).render(
    <Gallery {...{ files, component, brand, release }} />,
  )
}
void start()
