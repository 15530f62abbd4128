import { parametersText } from '../../platform/address'
import { orElse } from '../failures'
import { AppContext, type QarvContext } from '../shell'

/** Those of the shell's context values that searches and web pages are told. */
export const contextParameters = (context: QarvContext | null | undefined) =>
  Object.entries(context ?? {}).filter(([name]) => name.startsWith('c_'))

/** They as query text to append, each led by "&". */
export const getContextQueryParams = () =>
  orElse('getContextQueryParams error: ', '', async () => {
    const text = parametersText(contextParameters(await AppContext.getQarvContext()))
    return text && `&${text}`
  })
