/*
 * Turns settings named after the theme into a plain style, choosing for each the form that suits
 * the device. `medium` and `small` do that choice, and the helpers for margin, padding and corners
 * go from the most specific setting to the most general. The fallbacks use `??`, so an explicit
 * 'none' or false is a choice of its own and stops the search.
 */
import type { DimensionValue, ViewStyle } from 'react-native'
import { groceryTheme, type GroceryColor, type GrocerySpace } from './groceryTheme'

type Side = 'Top' | 'Left' | 'Right' | 'Bottom'
type Corner = 'round' | 'shaped' | 'circle' | 'ellipsis'
/** A setting for all devices, with `Md` for all but small ones, and with `Sm` for small ones. */
type Forms<Name extends string, Value> = { [Key in `${Name}${'' | 'Md' | 'Sm'}`]?: Value }

export type BoxSettings = Forms<'fullWidth' | 'fullHeight', boolean> &
  Forms<'width' | 'height', DimensionValue> &
  Forms<'gutterOuter' | `margin${Side}`, GrocerySpace> &
  Forms<'gutterInner' | 'gutterVertical' | 'gutterHorizontal' | `padding${Side}`, GrocerySpace> & {
    [Key in `radius${'' | 'Top' | 'Bottom' | 'TopLeft' | 'TopRight' | 'BottomLeft' | 'BottomRight'}`]?: Corner
  } & {
    backgroundColor?: GroceryColor
    borderColor?: GroceryColor
    borderWidth?: number
    overflow?: ViewStyle['overflow']
    /** Casts a shadow. */
    elevated?: boolean
  }

/** The style of a box that is described by the theme's names. */
export function boxStyle(settings: BoxSettings, isSmall: boolean): ViewStyle {
  const { borderWidth = 0, borderColor = 'darkGrey', backgroundColor = 'transparent', overflow } = settings
  const { colors, spacing, shadow } = groceryTheme
  const medium = <Name extends Responsive>(name: Name) => settings[`${name}Md`] ?? settings[name]
  // A small device tries `Sm`, then `Md`, then the bare name; others never look at `Sm`.
  const small = <Name extends Responsive>(name: Name) => settings[`${name}Sm`] ?? medium(name)
  const here = isSmall ? small : medium

  // Small devices ignore `margin…` and `margin…Md`: only `margin…Sm` and the outer gutter count.
  const margin = (side: Side) =>
    spacing[
      (isSmall ? settings[`margin${side}Sm`] : medium(`margin${side}`)) ?? here('gutterOuter') ?? 'none'
    ]
  // Unlike a margin, a plain side still counts on small devices, but only after the gutters. With
  // `gutterInner: 'sm'` and `paddingTop: 'md'` the top gets 20 on a larger device and 10 on a
  // small one.
  const padding = (side: Side) => {
    const gutter = here(side === 'Top' || side === 'Bottom' ? 'gutterVertical' : 'gutterHorizontal')
    const own = isSmall ? settings[`padding${side}Sm`] : medium(`padding${side}`)
    return spacing[own ?? gutter ?? here('gutterInner') ?? medium(`padding${side}`) ?? 'none']
  }
  const corner = (side: 'Top' | 'Bottom', end: 'Left' | 'Right') =>
    cornerOf(settings[`radius${side}${end}`] ?? settings[`radius${side}`] ?? settings.radius)

  // The full-size flags win over `width` and `height`.
  return {
    width: here('fullWidth') ? '100%' : (here('width') ?? 'auto'),
    height: here('fullHeight') ? '100%' : (here('height') ?? 'auto'),
    overflow,
    borderWidth,
    borderColor: colors[borderColor],
    backgroundColor: colors[backgroundColor],
    marginTop: margin('Top'),
    marginLeft: margin('Left'),
    marginRight: margin('Right'),
    marginBottom: margin('Bottom'),
    paddingTop: padding('Top'),
    paddingLeft: padding('Left'),
    paddingRight: padding('Right'),
    paddingBottom: padding('Bottom'),
    borderTopLeftRadius: corner('Top', 'Left'),
    borderTopRightRadius: corner('Top', 'Right'),
    borderBottomLeftRadius: corner('Bottom', 'Left'),
    borderBottomRightRadius: corner('Bottom', 'Right'),
    ...(settings.elevated && shadow),
  }
}
/**
 * Only names that have `Md` and `Sm` forms may go through `medium` and `small`; corners, borders
 * and colours have one form for all devices.
 */
type Responsive = Exclude<
  keyof BoxSettings,
  | `${string}${'Md' | 'Sm'}`
  | `radius${string}`
  | `border${string}`
  | 'backgroundColor'
  | 'overflow'
  | 'elevated'
>

const corners = { round: groceryTheme.borderRadius.default, circle: 100, ellipsis: 30 }
/**
 * 'shaped' shares the radius of 'round', and no shape at all gives square corners.
 */
const cornerOf = (shape?: Corner) => (shape ? corners[shape === 'shaped' ? 'round' : shape] : 0)
