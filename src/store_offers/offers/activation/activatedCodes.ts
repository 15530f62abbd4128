import { orElse } from '../../../core/failures'
import { createSteps } from '../../../core/loading'
import { storage } from '../../../platform/storage'

const keyOf = (customerId: string) => `@SelectedOffer:selectedList-${customerId}`
const most = 200
const none: string[] = []
const unread = 'Erro ao obter ofertas ativadas'

/** The codes of the offers that a customer has activated on this device, the newest last. */
export const readActivatedCodes = (customerId: string) =>
  orElse(unread, none, async () => parse(await storage.read(keyOf(customerId))))

let writes: ReturnType<typeof createSteps> | undefined

/** Adds a code to those on the device, and gives the new list. Writes are queued, since all buttons share the list. */
export const addActivatedCode = async (customerId: string, code: string) =>
  (writes ??= createSteps()).take({
    async send() {
      const codes = await readToAdd(customerId)
      if (codes.includes(code)) {
        console.warn('oferta ativada anteriormente')
        return codes
      }
      const added = [...codes, code].slice(-most)
      await storage.write(keyOf(customerId), JSON.stringify(added))
      return added
    },
  })

/** A stored text that can't be parsed is replaced. If the storage itself fails, nothing is written. */
async function readToAdd(customerId: string) {
  const text = await storage.read(keyOf(customerId))
  return orElse(unread, none, () => parse(text))
}

function parse(text: string | null): string[] {
  const codes: unknown = text ? JSON.parse(text) : []
  if (!Array.isArray(codes)) throw new Error('Lista de ofertas ilegível')
  return codes.map(String)
}
