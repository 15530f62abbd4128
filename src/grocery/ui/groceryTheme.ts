import { screenWidth } from '../../platform/screenSize'

/** The grocery's own look; its elements take their settings by these names. */
export const groceryTheme = {
  colors: {
    secondary: '#000',
    primary: '#E60014',
    text: '#000',
    error: '#ff0000',
    success: '#8dcf37',
    warning: '#FBD734',
    discount: '#00b100',
    promotion: '#707070',
    white: '#fff',
    lighterGrey: '#f9f9f9',
    lightGrey: '#f1f1f1',
    grey: '#bbb',
    darkGrey: '#888',
    darkerGrey: '#666666',
    black: '#000',
    backgroundGrey: '#f1f1f1',
    transparent: 'transparent',
    backdrop: 'rgba(0, 0, 0, 0.5)',
  },
  spacing: { none: 0, xs: 5, sm: 10, md: 20, lg: 30, xl: 40 },
  text: {
    fontSize: { caption: 9, info: 14, label: 12, title: 18, subtitle: 16, headline: 20 },
    /** The system's font in four weights. */
    fontWeight: { regular: '400', medium: '500', semiBold: '600', bold: '700' },
  },
  borderRadius: { default: 10, button: 0 },
  shadow: { boxShadow: '0 0 5px rgba(112, 112, 112, 0.15)', elevation: 5 },
} as const
export type GroceryColor = keyof typeof groceryTheme.colors
export type GrocerySpace = keyof typeof groceryTheme.spacing
export type GroceryFontSize = keyof typeof groceryTheme.text.fontSize
export type GroceryFontWeight = keyof typeof groceryTheme.text.fontWeight

/** A size of the theme for texts, which narrow phones get a little smaller. */
export function groceryFontSize(name: GroceryFontSize) {
  const size = groceryTheme.text.fontSize[name]
  return name === 'caption' || screenWidth() > 375 ? size : size - 1
}
