/*
 * Writes an amount in the colour of its variant, and for "primary" also in a size and a brand's
 * weight. The caller's style follows the variant's and wins over it. The currency mark needs a
 * value: "10,00" becomes "R$ 10,00", while an empty or absent value gets no mark.
 */
import type { TextStyle } from 'react-native'
import { fontSizeOf, Text, type TextProps } from '../primitives/Text'
import { useTheme, type Theme } from '../theme/theme'
import type { ByBrand } from '../tokens/byBrand'

/** An amount that its caller has already written, after the currency mark. */
export function Price({ value, currency = true, variant = 'default', ...props }: PriceProps) {
  const theme = useTheme(props.theme)
  return (
    <Text {...props} theme={theme} style={[looks[variant]?.(theme), props.style]}>
      {currency && value ? `R$ ${value}` : value}
    </Text>
  )
}
type PriceProps = Omit<TextProps, 'children'> & {
  value?: string
  currency?: boolean
  variant?: 'productCard' | 'default' | 'primary'
}

/**
 * Only `pilo` takes its brand colour here, the others the darker grey; `teka` names no weight.
 */
const primary: ByBrand<{ isColoured?: boolean; weight?: TextStyle['fontWeight'] }> = {
  ovra: { weight: '900' },
  teka: {},
  pilo: { isColoured: true, weight: 'normal' },
  vrun: { weight: '900' },
}
/**
 * Keyed by plain strings, so a variant outside the table adds no style.
 */
const looks: Record<string, (theme: Theme) => TextStyle> = {
  productCard: ({ color, brand }) => ({ color: color.grey.dark[brand] }),
  default: ({ color, brand }) => ({ color: color.grey.darker[brand] }),
  primary: (theme) => ({
    color: (primary[theme.brand].isColoured ? theme.color.primary : theme.color.grey.darker)[theme.brand],
    fontSize: fontSizeOf(theme, 'sm'),
    fontWeight: primary[theme.brand].weight,
  }),
}
