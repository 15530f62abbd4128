import { cookieJar } from '../../core/cookies'
import { placeCookies, removeCepMask } from '../../offers'

const cep = 'persistentCep'
const option = 'persistentFreight'

/** The saved postal code. Other screens share it, and some of them save it with a hyphen. */
export const getPersistentCep = async () => removeCepMask(await placeCookies.get(cep))
export const setPersistentCep = (code: string) => placeCookies.set(cep, code)

/** The delivery option that the customer chose last. */
export const getPersistentFreight = () => placeCookies.get(option)
export const setPersistentFreight = (id: string) => placeCookies.set(option, id)
export const cleanPersistentFreight = () => cookieJar.remove(option)
