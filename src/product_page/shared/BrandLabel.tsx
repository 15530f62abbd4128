import type { BrandKey } from '../../core/brand'
import { getTextTransform, Text, type TextProps } from '../../design_kit'
import { useBrand } from '../store/pageHooks'

/** The label of a row or a section, in the brand's letter case and weight. */
export function BrandLabel({ children, ...text }: BrandLabelProps) {
  const brand = useBrand()
  return (
    <Text strong={boldLabels[brand]} {...text}>
      {getTextTransform(brand, children, true)}
    </Text>
  )
}
type BrandLabelProps = Omit<TextProps, 'children'> & { children: string }

/** Whether a brand sets names and prices in bold. */
export const boldLabels: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
