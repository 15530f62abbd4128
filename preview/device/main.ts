import { SimulatedShell } from '../shell'
import { dragRowsByMouse } from './dragRowsByMouse'
import { readParameters } from './parameters'
import { setClock } from './setClock'
import { setSize } from './setSize'
import { storedTexts } from './storedTexts'

/** Sets the device up, then starts the app on it, as a phone does. */
async function start() {
  const { brand, screen, props, customer, basket, world, now } = readParameters(location.search)
  const backEnds = `${location.origin}/worlds/${encodeURIComponent(world)}`
  if (now) {
    setClock(now)
    await fetch(`${backEnds}/clock`, { method: 'PUT', body: JSON.stringify({ now }) })
  }
  setSize()
  dragRowsByMouse()

  const [{ screenStack }, { brandBootstrap }, { brandSetups }] = await Promise.all([
    import('./screenStack'),
    import('../../src/host'),
    import('./brandSetups'),
  ])
  const stack = screenStack(document.getElementById('screens')!, brand, {
    onBack: () => shell.back(),
    onAppear: (screen) => {
      shell.emit('screenDidAppear', screen)
      shell.emit('viewDidAppear', screen)
    },
  })
  const shell = new SimulatedShell({ brand, backEnds, stack, customer, basket, storage: storedTexts(world) })
  // Keeps cart, subscribers and place for when this page loads again, for example with another screen.
  const kept = storedTexts(`shell of ${world}`)
  Object.assign(shell, JSON.parse(kept.state ?? '{}'))
  window.addEventListener('pagehide', () => {
    const { cart, subscribers, location } = shell
    kept.state = JSON.stringify({ cart, subscribers, location })
  })
  window.addEventListener('message', ({ origin, data }) => {
    if (origin === location.origin && data === 'SUBSCRIPTION_SUCCEEDED') shell.subscribe()
  })
  window.shell = shell
  window.dispatchEvent(new Event('shell'))
  // The app starts once the fonts have loaded, since a phone has them installed.
  await Promise.allSettled([...document.fonts].map((font) => font.load()))
  const { brandSetup } = await brandSetups[brand]()
  brandBootstrap(brandSetup)
  shell.open(screen, props)
}
void start()
