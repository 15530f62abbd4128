import type { MetricsCart } from './metricsCart'
import type { BffComponent, BffScreenResponse } from './protocol'
import { BFF_COMPONENTS, DEFAULT_BFF_COMPONENT_BEHAVIOURS } from './vocabulary'

type Components = readonly BffComponent[] | null
const { HIDDEN, VISIBLE } = DEFAULT_BFF_COMPONENT_BEHAVIOURS

const listOf = (value: unknown) => (Array.isArray(value) ? (value as BffComponent[]).filter(Boolean) : [])
const find = (components: Components | undefined, rel: string) =>
  listOf(components).find((component) => component.rel === rel)

/** The components inside another one; none where its payload is no list. */
export const childrenOf = (component?: BffComponent) => listOf(component?.payload)

/** The payload of the first component of a kind. A falsy one, such as 0, gives the fallback. */
export const findBffPayload = <Payload = object>(
  items: Components = [],
  rel: string,
  fallback = {} as Payload,
) => (find(items, rel)?.payload || fallback) as Payload

/** The first component of a kind; an empty one where there is none. */
export const getBffComponent =
  (rel: string) =>
  (components?: Components): BffComponent =>
    find(components, rel) ?? {}

export const getBffComponentPayload =
  <Payload>(fallback: Payload) =>
  (component?: BffComponent) =>
    (component?.payload ?? fallback) as Payload

export const getBffComponentBehaviour =
  (fallback: string) =>
  (component?: BffComponent): string =>
    component?.behaviour ?? fallback

export const getBffChildComponentPayload =
  <Payload>(rel: string, fallback: Payload) =>
  (component?: BffComponent) =>
    (find(childrenOf(component), rel)?.payload ?? fallback) as Payload

export const getBffChildComponentBehaviour = (component: BffComponent | undefined, rel: string) =>
  find(childrenOf(component), rel)?.behaviour ?? HIDDEN

export const getBffChildComponentListPayload =
  <Payload = unknown>(rel: string) =>
  (component?: BffComponent) =>
    childrenOf(component)
      .filter((child) => child.rel === rel)
      .map(({ payload }) => payload as Payload)

export const isComponentVisible = (component?: BffComponent) => component?.behaviour === VISIBLE

/** The cart that an answer brings for analytics. */
export const metricsCartOf = (answer?: BffScreenResponse) =>
  findBffPayload<{ cart?: MetricsCart }>(answer?.components, BFF_COMPONENTS.METRICS).cart
