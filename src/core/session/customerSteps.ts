import { createSteps, type Step } from '../loading'
import { currentCustomer } from './customer'
import { onCustomerChange } from './customerChange'
import { customerNow, type Session } from './session'

type CustomerStep<Answer> = Omit<Step<Answer>, 'send'> & {
  /** Takes the owner's credentials as they are when the step goes out. */
  send: (customer: Pick<Session, 'customerId' | 'token'>) => Promise<Answer>
}

/**
 * Steps that change something of a customer's. They end when another customer, or nobody, takes over: what still waits is
 * not sent, and what was sent has no outcome.
 */
export function createCustomerSteps() {
  let steps = createSteps()
  let owner: string | undefined

  function take<Answer>({ send, ...step }: CustomerStep<Answer>) {
    const customerId = customerNow()
    // Whoever has taken over doesn't wait for the steps of the one before, which end by themselves.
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
