import type { BrandKey } from '../../core/brand'

type Icon = { color: string; backgroundColor: string }

/** The look that every basket view takes its colours, font and casing from. */
export type BasketTheme = {
  brand: BrandKey
  brandColor: string
  /** The brand's colour next to the group's wallet. */
  brandColorIvu: string
  darkerBrandColor: string
  statusBarColor: string
  fontFamily: string
  textTransform: 'capitalize' | 'lowercase'
  backgroundColor: string
  input: { borderBottom: { default: string; focus: string; error: string } }
  button: { radius: number; backgroundColor: string }
  removeButton: Icon
  favoriteButton: Icon
  brandButton: { spinnerColor: string }
  /** The dialog with published texts. */
  tessikModal: { backgroundColor: string; closeButtonColor: string }
  conditionsTag?: Record<'NEW' | 'USED' | 'REWRAPPED' | 'INTERNATIONAL', string>
}
