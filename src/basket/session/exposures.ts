import { logFailure } from '../../core/failures'
import type { HttpResponse } from '../../platform/http'
import type { BffScreenResponse } from '../bff/protocol'
import { dispatchMetricExperimentExposure } from './analytics/dispatchers'

/** An A/B test that the customer takes part in: project, experiment, variant and offer. */
type Exposure = { p?: unknown; i?: unknown; v?: unknown; o?: unknown }

/** Reports every A/B test that an answer names. A failure to do so doesn't affect the answer. */
export function reportExposures(answer: HttpResponse) {
  emitHeaderABTests(answer)
  emitComponentABTests(answer)
}

export const extracExperimentsFromResponseHeader = ({ headers }: Pick<HttpResponse, 'headers'>) =>
  Object.entries(headers).find(([name]) => name.toLowerCase() === 'x-experiment')?.[1] ?? ''

export const emitHeaderABTests = (answer: Pick<HttpResponse, 'headers'>) =>
  report(() => {
    const list = JSON.parse(extracExperimentsFromResponseHeader(answer) || '[]') as Exposure[]
    if (!Array.isArray(list)) throw new SyntaxError('Lista de experimentos ilegível')
    return list
  })

/** If one component's test can't be read, none of the components' tests is reported. */
export const emitComponentABTests = ({ data }: Pick<HttpResponse, 'data'>) =>
  report(() => {
    const { components } = (data ?? {}) as BffScreenResponse
    if (!Array.isArray(components)) return []
    return components
      .flatMap((component) => component?.experiment || [])
      .map((text) => JSON.parse(text) as Exposure)
  })

function report(read: () => Exposure[]) {
  try {
    for (const exposure of read().map(describe)) void dispatchMetricExperimentExposure({ details: exposure })
  } catch (failure) {
    logFailure('Failed to parse experiment header', failure)
  }
}

/** Leaves out empty values, including a variant of 0. */
const describe = ({ p: project, i: experimentId, v: variant, o: offerId }: Exposure) =>
  Object.fromEntries(Object.entries({ project, experimentId, variant, offerId }).filter(([, value]) => value))
