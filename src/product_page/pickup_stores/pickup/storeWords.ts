import type { BrandKey } from '../../../core/brand'

type StoreWords = {
  /** Followed by "hoje!". */
  title: string
  button: string
  pickUp: string
  /** Where products sold only in stores are picked up. */
  place: string
  /** Whether a tap on the text explains more. */
  isExplained: boolean
}

const usual: StoreWords = {
  title: 'Retire ou receba ainda',
  button: 'Receba ou retire na loja',
  pickUp: 'Retire',
  place: 'perto de você',
  isExplained: false,
}

/** Each brand's texts about the chain's stores. */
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
