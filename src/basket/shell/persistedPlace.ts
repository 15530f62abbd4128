import { cookieJar } from '../../core/cookies'
import { placeCookies, removeCepMask } from '../../offers'

const cep = 'persistentCep'
const option = 'persistentFreight'

/** The postal code that other screens know too; some of them write it with its hyphen. */
export const getPersistentCep = async () => removeCepMask(await placeCookies.get(cep))
export const setPersistentCep = (code: string) => placeCookies.set(cep, code)

/** The way of delivery that the customer chose last. */
export const getPersistentFreight = () => placeCookies.get(option)
export const setPersistentFreight = (id: string) => placeCookies.set(option, id)
export const cleanPersistentFreight = () => cookieJar.remove(option)
