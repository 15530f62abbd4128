import type { TextStyle, ViewStyle } from 'react-native'
import type { BrandKey } from './brands'

const greys = {
  darkerGray: '#333',
  darkGray: '#666',
  gray: '#999',
  lightGray: '#ccc',
  lighterGray: '#f1f1f1',
}
const white = { screenBackgroundColor: '#FFFFFF' }

type BrandColors = typeof greys &
  Partial<
    Record<'primary' | 'primary_dark' | 'secondary' | 'loading' | 'ripple' | 'screenBackgroundColor', string>
  >

const palettes: Record<BrandKey, BrandColors> = {
  ovra: {
    ...greys,
    ...white,
    primary: '#f80032',
    primary_dark: '#a81414',
    secondary: '#ffeb3b',
    loading: '#f80032',
    ripple: '#ffeb3b',
  },
  teka: {
    ...greys,
    ...white,
    primary: '#0433FF',
    primary_dark: '#082BC5',
    secondary: '#ffff00',
    loading: '#0433FF',
    ripple: '#BFBFBF',
  },
  pilo: {
    ...greys,
    ...white,
    primary: '#FE8328',
    primary_dark: '#DA6B20',
    secondary: '#6E00D6',
    loading: '#FF6914',
    ripple: '#6E00D6',
  },
  vrun: {
    ...greys,
    ...white,
    primary: '#4D1D78',
    primary_dark: '#280f3f',
    secondary: '#FCEE45',
    loading: '#4D1D78',
    ripple: '#FCEE45',
  },
}

type BrandTexts = { buy_button?: string; abandoned_cart?: string; departmentTitle?: string }
const texts: Record<BrandKey, BrandTexts> = {
  ovra: { buy_button: 'Comprar', departmentTitle: 'compre por departamento' },
  teka: {
    buy_button: 'Comprar',
    abandoned_cart: 'Você deixou no carrinho',
    departmentTitle: 'Navegue pelas lojas',
  },
  pilo: {
    buy_button: 'Comprar',
    abandoned_cart: 'Você deixou no carrinho',
    departmentTitle: 'TODAS AS LOJAS',
  },
  vrun: { buy_button: 'Comprar', departmentTitle: 'compre por departamento' },
}

const boxes: Record<BrandKey, ViewStyle> = {
  ovra: { backgroundColor: '#f80032', borderColor: '#aa001E', borderBottomWidth: 2 },
  teka: { backgroundColor: '#0433FF', borderRadius: 5 },
  pilo: { backgroundColor: '#FE8328' },
  vrun: { backgroundColor: '#4D1D78', borderColor: '#280f3f', borderBottomWidth: 2 },
}
const buttonText: TextStyle = {
  color: '#ffffff',
  textAlign: 'center',
  alignSelf: 'center',
  fontWeight: 'bold',
}
type BrandButtons = { primary: { button?: ViewStyle; buttonText: TextStyle } }

const sizes = { xxs: 10, xs: 12, sm: 14, md: 16, lg: 18, xl: 20, xxl: 22, xxxl: 24 }
type BrandFont = { family?: string; size: typeof sizes }

export type BrandLook = { colors: BrandColors; texts: BrandTexts; buttons: BrandButtons; font: BrandFont }

/** Palette, texts, buttons and font of a brand; an unknown key keeps the greys. */
export function brandLook(brand: string): BrandLook {
  const key = brand as BrandKey
  return {
    colors: palettes[key] ?? greys,
    texts: texts[key] ?? {},
    buttons: { primary: { button: boxes[key], buttonText } },
    font: { family: 'Roboto', size: sizes },
  }
}
