import { useState } from 'react'
import { useIsUncovered } from '../../core/shell'
import { isEnabled } from '../config/isEnabled'
import { CEP_COOKIE } from './session/cookies'
import { usePageState } from './usePageState'

export const useConfiguration = () => usePageState(({ configuration }) => configuration)
/** Whether a switch of the configuration is on. */
export const useFeature = (name: string) =>
  usePageState(({ configuration }) => isEnabled(configuration.feature[name]))
export const useBrand = () => usePageState(({ configuration }) => configuration.brandNick)

export const useCookie = (name: string) => usePageState(({ session }) => session.cookies[name])
/** The customer's postal code, as 8 digits. */
export const useCep = () => useCookie(CEP_COOKIE)
/**
 * The postal code for automatic requests. A page in the background keeps the previous one until it is visible again.
 */
export function useCepInFront() {
  const cep = useCep()
  const isInFront = useIsUncovered()
  const [known, setKnown] = useState(cep)
  if (isInFront && known !== cep) setKnown(cep)
  return isInFront ? cep : known
}
export const useIsPrime = () => isEnabled(useCookie('c_prime'))
export const useExperiment = (name: string) => usePageState(({ session }) => session.experiments[name])
