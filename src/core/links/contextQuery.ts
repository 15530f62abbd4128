import { queryText } from '../../platform/address'
import { orElse } from '../failures'
import { AppContext } from '../shell'

/** The shell's context values as query text to append, each led by "&". */
export const getContextQueryParams = () =>
  orElse('getContextQueryParams error: ', '', async () => {
    const context = Object.entries((await AppContext.getQarvContext()) ?? {})
    const text = queryText(Object.fromEntries(context.filter(([name]) => name.startsWith('c_'))))
    return text && `&${text}`
  })
