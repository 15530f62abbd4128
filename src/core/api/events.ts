/*
 * Wraps business events in a common envelope and posts them to the collector. Most go through the
 * service's `post`, which fills in id, brand and client type, and then through `postEvent`, which
 * turns a failed request into `success: false`. Message statuses take a path of their own, with
 * another envelope, no waiting for the answer and a crash report on failure. Values that are null
 * or undefined are dropped just before sending.
 */
import { osName } from '../../platform/os'
import { address } from '../../platform/address'
import { BrandManager } from '../brand'
import { describeFailure, logFailure, orElse } from '../failures'
import { timeUuid } from '../formats'
import { AppContext } from '../shell'
import { backEnd } from './http/backEnd'

type Values = Record<string, unknown>
type Customer = string | null | undefined

/** The back end that collects business events. */
export class VorlaApiClient {
  private readonly collector

  constructor(path: string) {
    this.collector = backEnd(`${path}/vorlaApiClient`)
  }

  /**
   * The namespace and name form the path, so 'app' and 'poll' give `/app/poll` below the
   * collector's address.
   */
  postEvent(event: { eventNamespace: string; eventName: string; params: unknown }) {
    const path = address`/${event.eventNamespace}/${event.eventName}`
    return orElse('postEventRequest error: ', { success: false }, async () => {
      await this.post(path, event.params)
      return { success: true }
    })
  }

  /**
   * Catches its own failures, because the service calls it without awaiting it and a rejection
   * would go unhandled.
   */
  async postNotificationStatus({ endpointPath, params }: { endpointPath: string; params: unknown }) {
    try {
      await this.post(endpointPath, params)
    } catch (failure) {
      const endpoint = `${this.collector.config.endpoint}${endpointPath}`
      logFailure('postNotificationStatus error - ', failure)
      // The details name the address and the failure but leave out `params`, which carry the
      // customer's id.
      globalThis.bugsnag?.notify(failure, { localvars: { endpoint, error: describeFailure(failure) } })
    }
  }

  private post(path: string, body: unknown) {
    return this.collector.context({ headers: { 'Content-Type': 'application/json' } }).post(path, body)
  }
}

/** Tells the event collector what customers do. A failed event never disturbs them. */
export class VorlaService {
  private readonly client: VorlaApiClient

  constructor(screen: string) {
    this.client = new VorlaApiClient(`${screen}/vorlaService`)
  }

  async postPollEvent(values: Values = {}) {
    const customerId = await AppContext.getCustomerId()
    // `values` is spread last, so a caller's `platform: 'tablet'` replaces the one from `build()`.
    return this.post('app', 'poll', customerId, { customerId, ...build(), ...values })
  }

  /**
   * The defaults '' and 0 are sent as they are, since only null and undefined are dropped; a
   * missing `screen` therefore disappears from the data.
   */
  postNPSEvent(customerId = '', score = 0, suggestion = '', screen?: string) {
    const data = { customerId, suggestion, screen, score, ...build() }
    return this.post('app-net-promoter-score', 'score-selection', customerId, data)
  }

  postNPSReview(customerId = '', score = 0, customerReviewed = '', screen?: string) {
    const data = { customerId, customerReviewed, screen, score, ...build() }
    return this.post('app-net-promoter-score', 'store-review', customerId, data)
  }

  async postFamilyData(babyName: string, predictedBirthDate: string) {
    // Without user information, name and email are undefined and stay out of the event.
    const { name, email } = (await AppContext.getUserInfo()) ?? {}
    const customerId = await AppContext.getCustomerId()
    return this.post('app', 'family-data', customerId, {
      customerId,
      name,
      email,
      babyName,
      predictedBirthDate,
    })
  }

  async postTessikLogEvent(sitepage: string, tessikLog: unknown) {
    const customerId = await AppContext.getCustomerId()
    const segments = await AppContext.getAdobeSegments()
    const data = { sitepage, tessikLog, customerId, segments, ...build() }
    return this.post('app', 'tessik-log', customerId, data)
  }

  /** Reports that a message was "opened" or "dismissed"; does not wait for the answer. */
  async postNotificationStatus(notificationId: string, event: 'opened' | 'dismissed') {
    // Covers the steps before sending, such as asking the shell for the id; the request itself
    // handles its failures in the client.
    await orElse('postNotificationStatus error - ', undefined, async () => {
      const customerId = await AppContext.getCustomerId()
      const name = `notification-${event}`
      const namespace = 'app-inbox'
      // Differs from the envelope in `post`: it has `namespace`, lacks `clientType` and keeps the
      // brand's case.
      const params = {
        id: timeUuid(),
        name,
        namespace,
        brand: BrandManager.brand,
        source: 'app',
        data: known({ CustomerId: customerId, NotificationId: notificationId, Event: event }),
        references: known({ customerId }),
      }
      // Not awaited, so a slow collector does not hold up the caller.
      void this.client.postNotificationStatus({ endpointPath: `/${namespace}/${name}`, params })
    })
  }

  /**
   * `customerId` becomes the event's reference; callers who also want it in the data put it there
   * themselves.
   */
  private post(eventNamespace: string, eventName: string, customerId: Customer, data: Values) {
    const params = {
      id: timeUuid(),
      name: eventName,
      brand: BrandManager.brand.toUpperCase(),
      source: 'app',
      clientType: `${osName}_app`,
      references: known({ customerId }),
      data: known(data),
    }
    return this.client.postEvent({ eventNamespace, eventName, params })
  }
}

/** Leaves out missing values, such as the customer's id when the shell doesn't know it. */
const known = (values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null && value !== undefined))

/**
 * Read for each event, so `appInfo` has to be set before the first event and not when the module
 * loads.
 */
function build() {
  const { appVersion, appBuildNumber } = globalThis.appInfo
  return { appBuildNumber, appVersion, platform: osName }
}
