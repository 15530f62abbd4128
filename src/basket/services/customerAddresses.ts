import { address } from '../../platform/address'
import { basketBackEnd } from '../session/basketClient'
import { readAddresses } from '../store/readRecords'

type Customer = { customerId: string; token: string }

const customersOf = ({ token }: Customer, headers = {}) =>
  basketBackEnd('customer', { 'access-token': token, ...headers })

async function listAddresses(customer: Customer, query: { limit?: number; main?: boolean }) {
  const path = address`/${customer.customerId}/address`
  const { data } = await customersOf(customer).get<{ addresses?: unknown }>(path, query)
  return readAddresses(data.addresses)
}

export const fetchAddresses = (customer: Customer) => listAddresses(customer, { limit: 50 })

export const fetchMainAddress = async (customer: Customer) =>
  (await listAddresses(customer, { main: true }))[0]

export async function fetchAddress(customer: Customer, id: string) {
  const path = address`/${customer.customerId}/address/${id}`
  const { data } = await customersOf(customer).get(path)
  return readAddresses([data])[0]
}

/** A customer's restrictions, and whether they have the subscription. */
type CustomerRecord = { _constraints?: unknown[]; hasPrime?: boolean }

export async function getCustomerRequest(customer: Customer) {
  const client = customersOf(customer, { 'Content-Type': 'application/json' })
  const { data } = await client.get<CustomerRecord>(address`/${customer.customerId}`)
  return data
}
