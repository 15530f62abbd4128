import { useState } from 'react'
import { useCookie } from '../store/pageHooks'

/** A key for what somebody is writing: it stays through a login, and changes when the customer who was logged in goes. */
export function useWriter() {
  const customer = useCookie('customer.id')
  const [writer, setWriter] = useState({ customer, number: 0 })
  if (writer.customer !== customer)
    setWriter({ customer, number: writer.customer ? writer.number + 1 : writer.number })
  return writer.number
}
