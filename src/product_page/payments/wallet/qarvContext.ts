import type { PageSession } from '../../product/visit'
import type { ProductConfiguration } from '../../config/productConfiguration'
import type { PageRecord } from '../../product/formatPage'
import { getSaleSolution } from '../../product/saleSolution'

/** The visit in the format of the wallet's checkout. */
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
