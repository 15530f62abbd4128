import type { Query } from '../../platform/address'
import { HttpClientFactory } from '../../core/api'
import { logFailure, orElse } from '../../core/failures'

type Settings = { ecompany: string; rootEP: string; device_id?: string }
type Answer = {
  request_id?: string
  data?: { recommendations?: { site_product_id?: string; product_id?: string }[] }
}
type UserUpdate = Partial<Record<(typeof userFields)[number] | 'client_type', unknown>>
type VendorEvent = { event_type: string } & Partial<
  Record<
    'client_type' | 'site_page_type' | 'ab' | 'user_type' | 'site_product_id' | 'user_id' | 'event_data',
    unknown
  >
>

const userFields = [
  ...(['user_type', 'user_id', 'name', 'phone', 'gender'] as const),
  ...(['date_of_birth', 'country', 'email', 'profiles'] as const),
]
const paths = '/SocialGenomix'

let given: Settings | undefined
let session: Promise<string> | undefined

/** The company that recommends products, and learns from what customers do with them. */
export const recommendationVendor = {
  setup(settings: Settings) {
    given = settings
    session = settings.device_id ? Promise.resolve(settings.device_id) : undefined
  },
  init: () =>
    client().get<{ session_id?: string }>(`${paths}/recommendations/init/jsonp`, {
      ecompany: settings().ecompany,
    }),
  async callOvranaRec(wanted: Query, signal?: AbortSignal) {
    const query = await recommendationQuery(wanted)
    return (await client(signal).get<Answer>(`${paths}/recommendations/products`, query)).data
  },
  async callAnyRecommendations(wanted: Query) {
    const query = await recommendationQuery(wanted)
    return client().get<Answer>(`${paths}/recommendations/any`, query)
  },
  async callUserUpdate(user: UserUpdate) {
    const known = userFields.flatMap((name) => (user[name] === undefined ? [] : [[name, user[name]]]))
    return client().post(`${paths}/Users`, {
      ecompany: settings().ecompany,
      client_type: user.client_type,
      ab: 'ia',
      session_id: await sessionId(),
      ...(Object.fromEntries(known) as object),
    })
  },
  callEventUpdate: (event: VendorEvent) =>
    orElse('callEventUpdate error', undefined, async () => {
      await client().post(`${paths}/Events`, {
        ecompany: settings().ecompany,
        ab: 'ia',
        session_id: await sessionId(),
        event_time: Date.now(),
        user_type: 'site_user',
        ...event,
      })
    }),
}

async function recommendationQuery({ site_product_id, ...wanted }: Query): Promise<Query> {
  return {
    count: 0,
    ab: 'ia',
    user_type: 'session',
    ...wanted,
    site_product_id: Array.isArray(site_product_id) ? site_product_id.join() : site_product_id,
    ecompany: settings().ecompany,
    session_id: await sessionId(),
  }
}

/** Starts a session with the first call. If that fails, the next call tries again. */
function sessionId() {
  session ??= recommendationVendor.init().then(
    ({ data }) => data.session_id ?? '',
    (failure: unknown) => {
      logFailure('recommendationVendor init error', failure)
      session = undefined
      throw failure
    },
  )
  return session
}

function settings(): Settings {
  const { endpoint = '', company } = globalThis.configManager.getConfigByPath('explore/feedVendorApiClient')
  return given ?? { rootEP: endpoint, ecompany: typeof company === 'string' ? company : 'teka' }
}
const client = (signal?: AbortSignal) =>
  HttpClientFactory.getDefaultClient(settings().rootEP, { timeout: 10000, signal })
