import { readFileSync } from 'node:fs'
import { performance } from 'node:perf_hooks'
import { createContext, runInContext } from 'node:vm'
import { nativeModules, type Device } from '../../testing/nativeModules'
import type { SystemName } from '../../testing/systemModules'
import { nativeViews, type View } from './nativeViews'
import { networking } from './networking'
import { scheduler } from './scheduler'

type Registry = {
  getAppKeys: () => string[]
  runApplication: (screen: string, parameters: object) => void
}
type Factory = (...args: unknown[]) => unknown
type Callables = { RCTDeviceEventEmitter?: () => { emit: (event: string, payload: unknown) => void } }

const scrolls = ({ type }: View) => type.includes('ScrollView')
/** Fake heights: a list fills the screen, an empty row has none, and all other rows have the same. */
const heightOf = (one: View) => (scrolls(one) || one.children.some(scrolls) ? 780 : one.children.length && 90)

/** Runs a system's release bundle in a context of its own, with a fake of the phone's native side. */
export function startBundle(file: string, system: SystemName, device: () => Device) {
  const errors: string[] = []
  const callables: Record<string, () => unknown> = {}
  let modulesRun = 0
  /** For each text that was drawn, how many modules had run before. */
  const runBefore = new Map<string, number>()
  const views = nativeViews(() => {
    for (const text of views.texts()) if (!runBefore.has(text)) runBefore.set(text, modulesRun)
  })

  const emit = (event: string, payload: unknown) =>
    (callables as Callables).RCTDeviceEventEmitter?.().emit(event, payload)
  const more = {
    ...networking(emit),
    NativeMicrotasksCxx: { queueMicrotask: (job: () => void) => queueMicrotask(job) },
    // Plausible sizes: without any, a recycling list would draw every row.
    NativeDOMCxx: {
      measureLayout: (one: View, _to: unknown, _failed: unknown, done: (...box: number[]) => void) =>
        done(0, 0, 360, heightOf(one)),
      measure: (_one: View, done: (...box: number[]) => void) => done(0, 0, 360, 90, 0, 0),
    },
  }
  const nativeModule = nativeModules(device, more, system)

  const world: Record<string, unknown> = {
    console,
    performance,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    setImmediate,
    clearImmediate,
    queueMicrotask,
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: {
      hasPromise: () => true,
      useEngineQueue: () => true,
      getRuntimeProperties: () => ({}),
      enablePromiseRejectionTracker: () => undefined,
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => unknown) => (callables[name] = get),
    RN$registerExceptionListener: () => undefined,
    RN$handleException: (error: Error) => errors.push(error?.stack ?? String(error)),
    RN$isRuntimeReady: () => true,
    __turboModuleProxy: nativeModule,
    nativeModuleProxy: new Proxy({}, { get: (_modules, name) => nativeModule(String(name)) }),
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: views.manager,
    nativeRuntimeScheduler: scheduler,
    nativePerformanceNow: () => performance.now(),
    /** Levels: 2 is a warning, 3 an error. */
    nativeLoggingHook: (message: string, level: number) => level > 2 && errors.push(message),
  }
  Object.assign(world, { global: world, window: world })

  // Counts the modules that have run. This measures the cost of a start on any machine alike.
  let define: Factory = () => undefined
  Object.defineProperty(world, '__d', {
    set: (real: Factory) => {
      define = real
    },
    get:
      () =>
      (factory: Factory, ...rest: unknown[]) =>
        define(
          (...inside: unknown[]) => {
            modulesRun++
            return factory(...inside)
          },
          ...rest,
        ),
  })

  runInContext(readFileSync(file, 'utf8'), createContext(world), { filename: file })
  const registry = world.RN$AppRegistry as Registry
  return {
    errors,
    emit,
    texts: views.texts,
    /** Modules that ran before a text was first drawn, or until now. */
    modulesRun: (text = '') => runBefore.get(text) ?? modulesRun,
    strayWords: views.strayWords,
    isClear: views.isClear,
    screens: () => registry.getAppKeys().filter((name) => name !== 'LogBox'),
    open: (screen: string, initialProps: object) =>
      registry.runApplication(screen, { rootTag: 11, initialProps, fabric: true }),
    /** Reads a global variable of the script side. */
    read: (name: string) => world[name],
  }
}
