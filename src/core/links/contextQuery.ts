import { parametersText } from '../../platform/address'
import { orElse } from '../failures'
import { AppContext, type QarvContext } from '../shell'

/** The shell's context values that go along with searches and web pages. */
export const contextParameters = (context: QarvContext | null | undefined) =>
  Object.entries(context ?? {}).filter(([name]) => name.startsWith('c_'))

/** The same as query text to append, each with a leading "&". */
export const getContextQueryParams = () =>
  orElse('getContextQueryParams error: ', '', async () => {
    const text = parametersText(contextParameters(await AppContext.getQarvContext()))
    return text && `&${text}`
  })
