import { orElse } from '../../../core/failures'
import { storage } from '../../../platform/storage'
import { withoutHoles } from '../../../platform/withoutHoles'

/** A widget's last answer, cached on the device. */
export type KeptCopy<Answer> = {
  /** The widget's name in the log. */
  widget: string
  key: string
  /** Undefined when nothing is cached, or nothing that can be read. */
  read: () => Promise<Answer | undefined>
  save: (answer: Answer) => Promise<void>
  forget: () => Promise<void>
}

export const keptCopy = <Answer>(widget: string, key: string): KeptCopy<Answer> => ({
  widget,
  key,
  read: () =>
    orElse(`${widget}:getCachedData error`, undefined, async () => {
      const text = await storage.read(key)
      return text ? withoutHoles(JSON.parse(text) as Answer) : undefined
    }),
  save: (answer) =>
    orElse(`${widget}:setCachedData error`, undefined, () => storage.write(key, JSON.stringify(answer))),
  forget: () => orElse(`${widget}:setCachedData error`, undefined, () => storage.remove(key)),
})
