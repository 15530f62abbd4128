import type { QarvContext } from '../../src/core/shell'

/** The context of a visit: its session, and the campaign that led here. */
export const visitContext = (
  attribution: Readonly<Record<string, string>>,
  isPrime: boolean,
): QarvContext => ({
  c_prime: String(isPrime),
  preferredFreightOptionId: '',
  c_salesSolution: 'APP',
  c_qarvSid: 'sessao-1',
  c_qarvUid: 'visitante-1',
  c_qarvPid: '',
  c_qarvOpn: attribution.opn ?? '',
  c_qarvEPar: attribution.epar ?? '',
  c_qarvChave: attribution.chave ?? '',
  c_qarvFranq: '',
  c_qarvRegion: 'SP',
})
