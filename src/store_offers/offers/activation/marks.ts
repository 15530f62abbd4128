import { createStore, useStore } from 'zustand'
import { onCustomerChange } from '../../../core/session'

type Marks = {
  /** The offers that are being activated. */
  busy: readonly string[]
  /** Those that the customer has activated since the app started. */
  activated: readonly string[]
}

/** The state of offers by their codes, shared by all buttons of an offer on all screens. */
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

/** Marks an offer as busy while something runs. Does nothing if it is busy already. */
export async function whileBusy(code: string, run: () => Promise<void>) {
  if (marks().getState().busy.includes(code)) return
  marks().setState(({ busy }) => ({ busy: [...busy, code] }))
  await run().finally(() => marks().setState(({ busy }) => ({ busy: busy.filter((one) => one !== code) })))
}
