import { createCrashReporter, type CrashReporter } from '../../platform/crashReporter'

declare global {
  /** The running brand's crash reporter. */
  var bugsnag: CrashReporter | undefined
}

type CrashSettings = { endpoint: string; keys: Record<string, string> }

/** The crash reporter of a brand's build. */
export function createBugsnag({ endpoint, keys }: CrashSettings, brand: string, bundleVersion: string) {
  const apiKey = Object.hasOwn(keys, brand) ? keys[brand] : undefined
  if (!apiKey) throw new Error(`Bugsnag: API key indefinido para brand [${brand}].`)
  if (!bundleVersion) throw new Error('Bugsnag: Versão do bundle indefinida.')
  return createCrashReporter({
    endpoint,
    apiKey,
    codeBundleId: bundleVersion,
    releaseStage: __DEV__ ? 'development' : 'production',
    enabledReleaseStages: ['testflight', 'production'],
  })
}
