/*
 * Holds the guarantee texts and icons per brand as plain data. The record type demands an entry
 * for every BrandKey, so a new brand doesn't compile until its guarantee is written.
 */
import type { BrandKey } from '../../core/brand'
import type { SvgProps } from '../../design_kit'
import { strong, type Words } from '../shared/Sentence'

type Guarantee = {
  readonly icon: SvgProps
  /**
   * One entry per sentence, each made of plain strings and strong pieces.
   */
  readonly lines: readonly Words[]
  /** Whether it also covers what the group itself sells. */
  readonly isForAll: boolean
}

const ofPartner: Words = ['Este produto é vendido por uma loja parceira.']
/**
 * Begins with a space because it follows the bold brand name directly: 'A ' + 'Ovrana' + ' garante
 * sua compra…'.
 */
const bought = ' garante sua compra, do pedido à entrega.'

/** What each brand guarantees for products sold by partners. */
export const guarantees: Readonly<Record<BrandKey, Guarantee>> = {
  ovra: {
    icon: { image: 'icon-smile', fill: '#666' },
    isForAll: false,
    lines: [ofPartner, ['A ', strong('Ovrana'), bought]],
  },
  teka: {
    icon: { image: 'icon-disclaimer', fill: '#666' },
    isForAll: false,
    lines: [ofPartner, ['O ', strong('Tekamar'), bought]],
  },
  pilo: {
    icon: { image: 'icon-disclaimer', fill: 'primary' },
    isForAll: false,
    lines: [
      ['Este produto é vendido por uma loja parceira com garantia do ', strong('Pilostra'), '!'],
      ['Você recebe o que está esperando ou devolvemos o seu dinheiro.'],
    ],
  },
  vrun: {
    icon: { image: 'icon-warranty-condition', fill: '#505050' },
    isForAll: true,
    lines: [['O ', strong('Vrunela'), bought]],
  },
}
