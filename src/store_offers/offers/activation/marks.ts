import { createStore, useStore } from 'zustand'
import { onCustomerChange } from '../../../core/session'

type Marks = {
  /** The offers that are on their way to be activated. */
  busy: readonly string[]
  /** Those that the customer has activated since the app started. */
  activated: readonly string[]
}

/** What happens to offers, by their codes: each button of an offer follows, on whichever screen it stands. */
const marks = () => (store ??= followCustomer())
let store: ReturnType<typeof followCustomer> | undefined

function followCustomer() {
  const created = createStore<Marks>(() => ({ busy: [], activated: [] }))
  onCustomerChange(() => created.setState({ activated: [] }))
  return created
}

export const useMark = (code: string) => ({
  isBusy: useStore(marks(), ({ busy }) => busy.includes(code)),
  isActivated: useStore(marks(), ({ activated }) => activated.includes(code)),
})

export const markActivated = (code: string) =>
  marks().setState(({ activated }) => ({ activated: [...activated, code] }))

/** Does something for an offer, unless something is being done for it already. */
export async function whileBusy(code: string, run: () => Promise<void>) {
  if (marks().getState().busy.includes(code)) return
  marks().setState(({ busy }) => ({ busy: [...busy, code] }))
  await run().finally(() => marks().setState(({ busy }) => ({ busy: busy.filter((one) => one !== code) })))
}
