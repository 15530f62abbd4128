import { createSteps, type Step } from '../loading'
import { currentCustomer } from './customer'
import { onCustomerChange } from './customerChange'
import { customerNow, type Session } from './session'

type CustomerStep<Answer> = Omit<Step<Answer>, 'send'> & {
  /** Gets the customer's current credentials when the step is sent. */
  send: (customer: Pick<Session, 'customerId' | 'token'>) => Promise<Answer>
}

/**
 * A queue of requests that change a customer's data. When the customer changes or logs out, waiting requests are
 * dropped, and answers to those already sent are ignored.
 */
export function createCustomerSteps() {
  let steps = createSteps()
  let owner: string | undefined

  function take<Answer>({ send, ...step }: CustomerStep<Answer>) {
    const customerId = customerNow()
    // The new customer gets a queue of their own instead of waiting for the previous one's to end.
    if (customerId !== owner) steps = createSteps()
    owner = customerId
    const theirs = steps
    let hasLeft = false
    const following = onCustomerChange(() => {
      hasLeft = true
      theirs.cancel()
    })
    const outcome = theirs.take({
      ...step,
      async send() {
        const customer = await currentCustomer()
        if (hasLeft) throw new Error('Outro cliente')
        return send(customer)
      },
    })
    void Promise.resolve(outcome).then(following.remove, following.remove)
    return outcome?.then((answer) => (hasLeft ? undefined : answer))
  }
  return { take, cancel: () => steps.cancel() }
}
