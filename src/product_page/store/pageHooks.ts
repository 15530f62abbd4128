import { CEP_COOKIE } from '../core/product/names'
import { isEnabled } from '../core/text/isEnabled'
import { usePageState } from './usePageState'

export const useConfiguration = () => usePageState(({ configuration }) => configuration)
/** Whether a switch of the configuration is on. */
export const useFeature = (name: string) =>
  usePageState(({ configuration }) => isEnabled(configuration.feature[name]))
export const useBrand = () => usePageState(({ configuration }) => configuration.brandNick)

export const useCookie = (name: string) => usePageState(({ session }) => session.cookies[name])
/** The customer's postal code, as 8 digits. */
export const useCep = () => useCookie(CEP_COOKIE)
export const useIsPrime = () => isEnabled(useCookie('c_prime'))
export const useExperiment = (name: string) => usePageState(({ session }) => session.experiments[name])
