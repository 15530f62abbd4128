import type { QarvContext } from '../../src/core/shell'

type Visit = { attribution: Readonly<Record<string, string>>; visitorId: string; isPrime: boolean }

/** The context of a visit: who is here, the session, and the campaign that led here. */
export const visitContext = ({ attribution, visitorId, isPrime }: Visit): QarvContext => ({
  c_prime: String(isPrime),
  preferredFreightOptionId: '',
  c_salesSolution: 'APP',
  c_qarvSid: 'sessao-1',
  c_qarvUid: visitorId,
  c_qarvPid: '',
  c_qarvOpn: attribution.opn ?? '',
  c_qarvEPar: attribution.epar ?? '',
  c_qarvChave: attribution.chave ?? '',
  c_qarvFranq: '',
  c_qarvRegion: 'SP',
})
