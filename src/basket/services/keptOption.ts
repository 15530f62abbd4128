import type { FreightOption } from '../store/records'
import { getPersistentFreight } from '../shell/persistedPlace'

/**
 * The option to keep: the one of an earlier visit, else the one chosen in this one. Nothing where neither is offered,
 * or where it was the usual one until now, which nobody had to choose.
 */
export async function getSelectedFreightOptionId(
  options: FreightOption[],
  chosen: string | null,
  isPersistent: boolean,
  usual?: string,
) {
  const persisted = isPersistent ? await getPersistentFreight() : undefined
  return [persisted, chosen].find((id) => id !== usual && options.some((option) => option.id === id))
}
