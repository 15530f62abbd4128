import { readId, readRecord, readText } from '../../core/answers'
import { HttpClientFactory } from '../../core/api'
import { removeCepMask } from '../../offers'
import { address } from '../../platform/address'
import { groceryConfig } from '../api/groceryConfig'

/** What the public service knows of a postal code. */
export type CepPlace = {
  /** The street. */
  logradouro?: string
  bairro?: string
  localidade?: string
  uf?: string
  /** The partner's own id of the city. */
  city?: { id?: number | string }
}

/** What lies at a postal code; nothing until it is whole. */
export async function lookUpCep(text = '', signal?: AbortSignal) {
  const cep = removeCepMask(text)
  if (cep.length !== 8) return undefined
  const client = HttpClientFactory.getDefaultClient(groceryConfig().postalCodes, { signal })
  return readPlace((await client.get(address`ws/${cep}/json/unicode/`)).data)
}

function readPlace(value: unknown): CepPlace {
  const { logradouro, bairro, localidade, uf, city } = readRecord(value)
  return {
    logradouro: readText(logradouro),
    bairro: readText(bairro),
    localidade: readText(localidade),
    uf: readText(uf),
    city: { id: readId(readRecord(city).id) },
  }
}
