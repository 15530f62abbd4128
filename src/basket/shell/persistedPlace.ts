import { cookieJar } from '../../core/cookies'
import { removeCepMask } from '../../offers'

const cep = 'persistentCep'
const option = 'persistentFreight'

/** The postal code that other screens know too; some of them write it with its hyphen. */
export const getPersistentCep = async () => removeCepMask(await cookieJar.get(cep))
export const setPersistentCep = (code: string) => cookieJar.set(cep, code)

/** The way of delivery that the customer chose last. */
export const getPersistentFreight = () => cookieJar.get(option)
export const setPersistentFreight = (id: string) => cookieJar.set(option, id)
export const cleanPersistentFreight = () => cookieJar.remove(option)
