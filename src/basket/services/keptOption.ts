import type { FreightOption } from '../store/records'
import { getPersistentFreight } from '../shell/persistedPlace'

/**
 * The delivery option to keep: the one saved on an earlier visit, else the selected one. Undefined if neither is
 * offered, or if it was only selected because it was the default.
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
