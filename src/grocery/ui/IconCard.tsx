/*
 * Lays out a row: an optional icon, a column of words, and an optional action at the end. Children
 * come first in the column, above title and subtitle, and parts that aren't given take no room.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import type { GroceryColor, GroceryFontWeight } from './groceryTheme'
import { GridItem, LayoutItem } from './LayoutItem'
import { SvgIcon, type SvgIconProps } from './SvgIcon'
import { Typography } from './Typography'

/** An icon beside a title and what it says, and something to do at the end. */
export const IconCard = ({ title, subtitle, icon, iconSize, action, children, ...looks }: IconCardProps) => (
  <GridItem fullWidth wrap="nowrap" alignItems={looks.alignItems}>
    {icon && (
      <LayoutItem paddingRight="xs">
        <SvgIcon icon={icon} size={iconSize} />
      </LayoutItem>
    )}
    <GridItem flexDirection="column" wrap="nowrap" style={words}>
      {children}
      {title && (
        <Typography preset="body" color={looks.titleColor} fontWeight={looks.titleFontWeight}>
          {title}
        </Typography>
      )}
      {subtitle && (
        <LayoutItem paddingTop={title ? 'xs' : 'none'}>
          <Typography preset="body" color={looks.subtitleColor}>
            {subtitle}
          </Typography>
        </LayoutItem>
      )}
    </GridItem>
    {action}
  </GridItem>
)
/**
 * The alignment, colours and weight reach the component together as `looks`; those left out are
 * passed on as undefined.
 */
type IconCardProps = {
  title?: string
  /**
   * Gets space above it only when there is a title to keep apart from.
   */
  subtitle?: string
  icon?: SvgIconProps['icon']
  iconSize?: number
  action?: ReactNode
  alignItems?: ViewStyle['alignItems']
  children?: ReactNode
  titleColor?: GroceryColor
  titleFontWeight?: GroceryFontWeight
  subtitleColor?: GroceryColor
}

/**
 * Takes the width that icon and action leave, so that long text wraps instead of pushing the
 * action out.
 */
const words: ViewStyle = { flex: 1 }
