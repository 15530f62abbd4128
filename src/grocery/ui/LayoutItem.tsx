/*
 * Lays out rows and cells as views whose theme settings `boxStyle` turns into a style on each
 * render, for a small or a larger device. `Grid` and `GridItem` keep the flex settings for
 * themselves, add them as a style and leave the rest to `LayoutItem`. Later styles win: first the
 * box's own, then the flex style, then the caller's `style`.
 */
import type { ReactNode } from 'react'
import {
  View,
  type AccessibilityProps,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { boxStyle, type BoxSettings } from './boxStyle'
import { isSmallDevice } from './deviceSize'

/** A box that takes spaces, colours and corners by their names in the theme. */
export const LayoutItem = ({ children, style, testID, accessibility, ...settings }: LayoutItemProps) => (
  <View {...accessibility} testID={testID} style={[boxStyle(settings, isSmallDevice()), style]}>
    {children}
  </View>
)
type LayoutItemProps = BoxSettings & {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  testID?: string
  accessibility?: AccessibilityProps
}

/** A row, as wide as its frame. */
export function Grid({ flex, justifyContent = 'flex-start', flexDirection = 'row', ...box }: GridProps) {
  const { width = '100%', style, ...settings } = box
  return <LayoutItem {...settings} width={width} style={[{ flex, justifyContent, flexDirection }, style]} />
}
type GridProps = LayoutItemProps & Pick<ViewStyle, 'flex' | 'justifyContent' | 'flexDirection'>

/** A cell that takes `col` of its row's twelve columns and begins `offset` columns in. */
export function GridItem({ col, offset = 0, flexBasis = 'auto', style, ...rest }: GridItemProps) {
  const { wrap = 'wrap', alignItems = start, alignContent = start, justifyContent = start, ...box } = rest
  const { flexDirection = 'row', ...settings } = box
  // This comes after the box's style, so `marginLeft` follows `offset` alone: a left margin from
  // the settings gives way to it, even at an offset of 0.
  const place: ViewStyle = {
    flexBasis: col === undefined ? flexBasis : share(col),
    marginLeft: share(offset),
    flexWrap: wrap,
    flexDirection,
    alignItems,
    alignContent,
    justifyContent,
  }
  return <LayoutItem {...settings} style={[place, style]} />
}
type GridItemProps = LayoutItemProps &
  Pick<ViewStyle, 'flexBasis' | 'alignItems' | 'alignContent' | 'justifyContent' | 'flexDirection'> & {
    col?: number
    offset?: number
    wrap?: ViewStyle['flexWrap']
  }

const start = 'flex-start'
/**
 * Three columns give 100 * 3 / 12, so '25%'.
 */
const share = (columns: number): DimensionValue => `${(100 * columns) / 12}%`
