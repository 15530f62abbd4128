import { osName } from '../../platform/os'
import { address } from '../../platform/address'
import { BrandManager } from '../brand'
import { logFailure, orElse } from '../failures'
import { timeUuid } from '../formats'
import { AppContext } from '../shell'
import { backEnd } from './http/backEnd'

type Values = Record<string, unknown>
type Customer = string | null | undefined
type VorlaEvent = { id: string; name: string; brand: string; source: 'app'; references: Values; data: Values }

/** The back end that collects business events. */
export class VorlaApiClient {
  private readonly collector

  constructor(path: string) {
    this.collector = backEnd(`${path}/vorlaApiClient`)
  }

  postEvent(event: { eventNamespace: string; eventName: string; params: unknown }) {
    const path = address`/${event.eventNamespace}/${event.eventName}`
    return orElse('postEventRequest error: ', { success: false }, async () => {
      await this.post(path, event.params)
      return { success: true }
    })
  }

  async postNotificationStatus({ endpointPath, params }: { endpointPath: string; params: unknown }) {
    try {
      await this.post(endpointPath, params)
    } catch (failure) {
      const endpoint = `${this.collector.config.endpoint}${endpointPath}`
      logFailure('postNotificationStatus error - ', failure)
      globalThis.bugsnag?.notify(failure, { localvars: { endpoint } })
    }
  }

  private async post(path: string, body: unknown) {
    const client = await this.collector.context({ headers: { 'Content-Type': 'application/json' } })
    return client.post(path, body)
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
    return this.post('app', 'poll', customerId, { customerId, ...build(), ...values })
  }

  postNPSEvent(customerId = '', score = 0, suggestion = '', screen?: string) {
    const data = { customerId, suggestion, screen, score, ...build() }
    return this.post('app-net-promoter-score', 'score-selection', customerId, data)
  }

  postNPSReview(customerId = '', score = 0, customerReviewed = '', screen?: string) {
    const data = { customerId, customerReviewed, screen, score, ...build() }
    return this.post('app-net-promoter-score', 'store-review', customerId, data)
  }

  async postFamilyData(babyName: string, predictedBirthDate: string) {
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
    await orElse('postNotificationStatus error - ', undefined, async () => {
      const customerId = await AppContext.getCustomerId()
      const data = { CustomerId: customerId, NotificationId: notificationId, Event: event }
      const name = `notification-${event}`
      const namespace = 'app-inbox'
      const params = { ...envelope(name, customerId, data), namespace, brand: BrandManager.brand }
      void this.client.postNotificationStatus({ endpointPath: `/${namespace}/${name}`, params })
    })
  }

  private post(eventNamespace: string, eventName: string, customerId: Customer, data: Values) {
    const params = { ...envelope(eventName, customerId, data), clientType: `${osName}_app` }
    return this.client.postEvent({ eventNamespace, eventName, params })
  }
}

const envelope = (name: string, customerId: Customer, data: Values): VorlaEvent => ({
  id: timeUuid(),
  name,
  brand: BrandManager.brand.toUpperCase(),
  source: 'app',
  references: { customerId },
  data,
})

function build() {
  const { appVersion, appBuildNumber } = globalThis.appInfo
  return { appBuildNumber, appVersion, platform: osName }
}
