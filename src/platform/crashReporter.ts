import { HttpError, send } from './http'
import { storage } from './storage'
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
/** Under it the device keeps each report of an error that ended the app. */
const keptReport = 'CRASH_REPORT:'

/**
 * Reports errors to the crash-reporting service, with the steps that led there and the bound customer.
 * An error that ends the app leaves no time for a request: its report is sent at the next start.
 */
export function createCrashReporter(settings: CrashReporterSettings): CrashReporter {
  const { endpoint, enabledReleaseStages, ...build } = settings
  let breadcrumbs: Metadata[] = []
  let user: Metadata | undefined
  let fatalErrors = 0

  const isSending = enabledReleaseStages.includes(build.releaseStage)
  const sendReport = (body: unknown) => send(endpoint, { method: 'POST', path: '', body })

  function reportOf(error: unknown, details?: Parameters<CrashReporter['notify']>[1]) {
    const metadata: Metadata = typeof details === 'function' ? {} : { ...details }
    if (typeof details === 'function') details({ addMetadata: (name, values) => (metadata[name] = values) })
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error))
    return { ...build, user, breadcrumbs, metadata, error: { name, message, stack } }
  }
  const notify: CrashReporter['notify'] = (error, details) => {
    if (isSending) sendReport(reportOf(error, details)).catch(() => undefined)
  }

  if (isSending) {
    void sendKept(sendReport)
    onUnhandledError(async (error, isFatal) => {
      if (!isFatal) return notify(error)
      await storage.write(`${keptReport}${Date.now()}-${fatalErrors++}`, JSON.stringify(reportOf(error)))
    })
  }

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

/** Sends what earlier runs of the app left behind. What doesn't reach the service stays for the next start. */
async function sendKept(sendReport: (report: string) => Promise<unknown>) {
  const keys = await storage.keys().catch(() => [])
  const sendOne = async (key: string) => {
    await sendReport((await storage.read(key)) ?? '').catch((failure: unknown) => {
      if (!isRefused(failure)) throw failure
    })
    await storage.remove(key)
  }
  await Promise.allSettled(keys.filter((key) => key.startsWith(keptReport)).map(sendOne))
}

/** Whether the service has read the request and would never take it. */
const isRefused = (failure: unknown) =>
  failure instanceof HttpError && failure.response !== undefined && failure.response.status < 500
