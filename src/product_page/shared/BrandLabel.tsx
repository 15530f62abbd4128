import { getTextTransform, Text, type TextProps } from '../../design_kit'
import { useBrand } from '../store/pageHooks'

/** The name of a row or a section, in the way the brand writes it. */
export function BrandLabel({ children, ...text }: BrandLabelProps) {
  const brand = useBrand()
  return (
    <Text strong={brand === 'ovra'} {...text}>
      {getTextTransform(brand, children, true)}
    </Text>
  )
}
type BrandLabelProps = Omit<TextProps, 'children'> & { children: string }
