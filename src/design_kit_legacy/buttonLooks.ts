/*
 * Derives the older release's button looks from the kit's current ones. What is not replaced here
 * is spread or called from the current looks, so a change there reaches this release too. The
 * replaced boxes, inks, labels and paddings concern vrun alone.
 */
import { buttonLooks, type ButtonLooks } from '../design_kit'

const { boxes, inks, labels, paddings } = buttonLooks
const wide = [14, 55, 14, 55] as const
/**
 * Replaces vrun's extended padding and leaves its usual one; the override must follow the spread
 * to win.
 */
const widened = ({ usual, extended }: ButtonLooks['paddings']['primary']) => ({
  usual,
  extended: { ...extended, vrun: wide },
})

/** Every button has its shadow; those of vrun have other colours, borders and sizes, too. */
export const legacyButtonLooks: ButtonLooks = {
  hasShadow: true,
  smallPadding: {},
  boxes: {
    ...boxes,
    // The colours come from the theme passed in, so under the older release they are those of its
    // own palette.
    primary: (theme) =>
      theme.brand === 'vrun' ? { backgroundColor: theme.color.success.medium.vrun } : boxes.primary(theme),
    prime: (theme) =>
      theme.brand === 'vrun' ? { backgroundColor: theme.color.secondary.vrun } : boxes.prime(theme),
    simple: (theme) =>
      theme.brand === 'vrun'
        ? { backgroundColor: 'white', borderColor: '#ccc', borderWidth: 1, borderBottomWidth: 3 }
        : boxes.simple(theme),
  },
  inks: {
    ...inks,
    prime: (theme) => (theme.brand === 'vrun' ? theme.color.grey.dark.vrun : inks.prime(theme)),
  },
  labels: {
    sm: { ...labels.sm, vrun: 'xxs' },
    md: { ...labels.md, vrun: 'sm' },
    lg: { ...labels.lg, vrun: 'lg' },
  },
  paddings: {
    default: widened(paddings.default),
    primary: widened(paddings.primary),
    prime: widened(paddings.prime),
    simple: widened(paddings.simple),
    decorative: widened(paddings.decorative),
    fakeButton: widened(paddings.fakeButton),
  },
}
