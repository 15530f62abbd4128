/*
 * Turns a variant's name and the active state into the styles that the offer buttons are drawn
 * with. Each entry in the table has a font size and two pairs of colours, and `buttonLook` picks
 * one pair and lays it over a common box.
 */
import type { ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import type { PushButtonLook } from '../../../design_kit'

type Size = keyof typeof BrandManager.font.size
type Ink = { ground: string; text: string }
type Look = { size: Size; waiting: Ink; done: Ink; box?: ViewStyle }

const green: Pick<Look, 'waiting' | 'done'> = {
  waiting: { ground: '#73b22d', text: 'white' },
  done: { ground: '#EEF3E3', text: '#73B22D' },
}
/**
 * Shared by both buttons of the CPF request, so that they have the same size whatever their text
 * is.
 */
const answer: ViewStyle = { width: 110, height: 48, justifyContent: 'center' }

/**
 * `satisfies` checks the entries but keeps their names, so `ButtonVariant` is the union of these
 * keys and not just `string`.
 */
const looks = {
  default: { size: 'xs', ...green },
  productPage: { size: 'sm', ...green },
  kelmBanner: {
    size: 'lg',
    waiting: { ground: 'white', text: '#5A8D20' },
    done: { ground: '#B7DA93', text: '#5A8D20' },
  },
  requestCpfConfirm: {
    size: 'md',
    waiting: { ground: '#e60014', text: 'white' },
    done: { ground: '#e60014', text: 'white' },
    box: answer,
  },
  requestCpfCancel: {
    size: 'md',
    waiting: { ground: 'white', text: '#9d1918' },
    done: { ground: 'white', text: '#9d1918' },
    box: answer,
  },
} satisfies Record<string, Look>
export type ButtonVariant = keyof typeof looks

/** The colours tell whether the offer is active. */
export function buttonLook(variant: ButtonVariant, isActivated: boolean): PushButtonLook {
  // Typed as `Look`, because not every entry has a `box`.
  const look: Look = looks[variant]
  const ink = isActivated ? look.done : look.waiting
  return {
    Text,
    box: {
      paddingVertical: 12,
      paddingHorizontal: 10,
      borderRadius: 4,
      backgroundColor: ink.ground,
      ...look.box,
    },
    text: {
      fontSize: BrandManager.font.size[look.size],
      fontWeight: 'bold',
      textAlign: 'center',
      color: ink.text,
    },
  }
}
