import type { PageFacts } from './pageFacts'

const project = 'product-page'

type Exposure = { id: string; version?: string }
export const createSingleExperimentBody = ({ id, version }: Exposure) => ({
  project,
  experimentId: id,
  variant: version,
})

export const createExperimentBody = ({ session }: PageFacts) =>
  Object.entries(session.experiments ?? {}).map(([name, variant]) => ({ p: project, i: name, v: variant }))

/** The experiment exposures without their offers. */
export const sanitizeExperimentObject = (exposures: unknown) =>
  Array.isArray(exposures)
    ? exposures.map(({ o: _o, offerId: _offerId, ...exposure }: Record<string, unknown>) => exposure)
    : null

export const createBookAuthorShowBody = (author: string) => author

type Notice = { name: string; email: string; sku: string }
export const createNotifyMeBody = ({ name, email, sku }: Notice) => ({ name, email, sku })

type Bundle = { type: string; products?: readonly unknown[] }
export const createBuyTogetherVipBody = ({ type, products = [] }: Bundle) => ({ type, products })

export const createViewInstallmentMethodBody = <Method>(method: Method) => method
export const createSelectSocialShareBody = <Share>(share: Share) => share
