import { decodeValue } from '../../platform/address'
import { currentCustomer, logIn } from '../../core/session'
import { AppContext } from '../../core/shell'
import type { PageLocation, PageSession } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageRecord } from '../product/formatPage'
import { getSaleSolution } from '../product/saleSolution'

/** Lets the customer log in, and gives the credentials; they are empty when the customer didn't. */
export async function navigateOnLogin() {
  await logIn('PRODUCT_PAGE')
  return currentCustomer()
}

/** Hands the shell the attribution that the next visits and purchases count for. */
export const setAppContextParams = (params: Record<string, unknown>, flag = true) =>
  AppContext.setExternalParameters(params, flag)

/** Where on the site the visitor came from, as the shop's reports read it. */
export function formatPFM(query: PageLocation['query'] = {}) {
  const { pfm_type, pfm_page, pfm_carac, pfm_pos, pfm_index } = query
  return { pfm: pfm_type ? [pfm_type, pfm_page, pfm_carac, pfm_pos, pfm_index].join('|') : '' }
}

/** The visit as the wallet's checkout takes it. */
export function getQarvContext(
  page: Pick<PageRecord, 'buyboxField' | 'buyboxToken'>,
  session: PageSession,
  configuration: ProductConfiguration,
) {
  const { cookies = {} } = session
  return {
    brand: configuration.brandNick,
    deviceType: 'APP',
    device: cookies.qarvDevice,
    SID: cookies['QARV-SID'],
    PID: cookies['QARV-PID'],
    UID: cookies['QARV-UID'],
    epar: cookies.qarvEPar,
    salesChannel: cookies.qarvChannel,
    salesSolution: getSaleSolution(configuration, session),
    opn: cookies.qarvOpn,
    buyboxField: page.buyboxField,
    buyboxToken: page.buyboxToken,
    qarvFranq: cookies.qarvFranq,
  }
}
export type ProductQarvContext = ReturnType<typeof getQarvContext>

/** The customer's audience segments as ads take them, from their cookie's text. */
export const formatSegments = (text?: string) =>
  text
    ? {
        sgs: decodeValue(text)
          .replaceAll('=', '')
          .split(',')
          .map((segment) => `${segment}:${segment}`)
          .join('|'),
      }
    : {}
