import type { BrandKey } from '../../../core/brand'

type StoreWords = {
  /** Before "hoje!". */
  title: string
  button: string
  pickUp: string
  /** Where a product waits that the stores alone sell. */
  place: string
  /** A press on the words explains them. */
  isExplained: boolean
}

const usual: StoreWords = {
  title: 'Retire ou receba ainda',
  button: 'Receba ou retire na loja',
  pickUp: 'Retire',
  place: 'perto de você',
  isExplained: false,
}

/** How each brand speaks of what the chain's stores hand over. */
export const storeWords: Record<BrandKey, StoreWords> = {
  ovra: {
    title: 'retire ou receba',
    button: 'receba ou retire na loja',
    pickUp: 'retire',
    place: 'na loja',
    isExplained: true,
  },
  teka: usual,
  pilo: usual,
  vrun: usual,
}
