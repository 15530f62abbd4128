import { send } from './http'
import { onUnhandledError } from './unhandledErrors'

type Metadata = Record<string, unknown>
type Report = { addMetadata: (section: string, values: Metadata) => void }

type CrashReporterSettings = {
  endpoint: string
  apiKey: string
  codeBundleId: string
  releaseStage: string
  enabledReleaseStages: string[]
}

export type CrashReporter = {
  leaveBreadcrumb: (message: string, metadata?: Metadata) => void
  notify: (error: unknown, details?: Metadata | ((report: Report) => void)) => void
  setUser: (id?: string, name?: string, email?: string) => void
  clearUser: () => void
}

const keptBreadcrumbs = 25

/** Reports errors to the crash-reporting service, with the steps that led there and the bound customer. */
export function createCrashReporter(settings: CrashReporterSettings): CrashReporter {
  const { endpoint, enabledReleaseStages, ...build } = settings
  let breadcrumbs: Metadata[] = []
  let user: Metadata | undefined

  const notify: CrashReporter['notify'] = (error, details) => {
    if (!enabledReleaseStages.includes(build.releaseStage)) return
    const metadata: Metadata = typeof details === 'function' ? {} : { ...details }
    if (typeof details === 'function') details({ addMetadata: (name, values) => (metadata[name] = values) })
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error))
    const report = { ...build, user, breadcrumbs, metadata, error: { name, message, stack } }
    send(endpoint, { method: 'POST', path: '', body: report }).catch(() => undefined)
  }
  onUnhandledError(notify)

  return {
    notify,
    leaveBreadcrumb: (message, metadata = {}) => {
      breadcrumbs = [...breadcrumbs, { message, metadata, time: new Date() }].slice(-keptBreadcrumbs)
    },
    setUser: (id, name, email) => {
      user = { id, name, email }
    },
    clearUser: () => {
      user = undefined
    },
  }
}
