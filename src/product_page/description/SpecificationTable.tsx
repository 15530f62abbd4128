/*
 * Turns a product's attributes and its chosen SKUs into a striped table of names and values.
 * `getAttributes` builds the rows and applies the caller's exclusions, while the manual's link is
 * added here, above them.
 */
import type { ViewStyle } from 'react-native'
import { getTextTransform, Svg, Table, Text, Touchable, View } from '../../design_kit'
import { getAttributes } from '../product/attributes'
import { useBrand } from '../store/pageHooks'
import { useChoice, useProduct } from '../store/productHooks'

/** The product's technical sheet, its manual first. */
export function SpecificationTable({ productId, excludedAttributes }: SpecificationTableProps) {
  // The empty object lets this destructuring work while the product isn't in the store.
  const { attributes, manuals } = useProduct(productId) ?? {}
  const { skus } = useChoice(productId)
  const rows = getAttributes({ productId, attributes, skus, excludedAttributes })
  // Only the first manual is linked, even if there are several.
  const manual = manuals?.[0]
  // The message replaces the whole table, so the manual's link appears only along with rows.
  if (!rows.length) return <Text textAlign="center">Nenhuma informação encontrada</Text>
  return (
    <Table variant="striped">
      {manual && <ManualLink address={manual} />}
      {rows.map(({ id, name, value }) => (
        <View key={id ?? name} style={row}>
          <Text size="xs" color="primary">
            {name}
          </Text>
          <Text>{value}</Text>
        </View>
      ))}
    </Table>
  )
}
type SpecificationTableProps = { productId: string; excludedAttributes?: readonly string[] }

/**
 * The accessibility label is read out in place of the text and icon inside.
 */
function ManualLink({ address }: { address: string }) {
  const brand = useBrand()
  return (
    <Touchable accessibilityRole="link" accessibilityLabel="Download do Manual de Intruções" href={address}>
      <View inline style={manualRow}>
        <Text>{getTextTransform(brand, 'Baixar manual de instruções')}</Text>
        <Svg image="icon-download" width={18} height={18} fill="#666" />
      </View>
    </Touchable>
  )
}

const row: ViewStyle = { gap: 2 }
const manualRow: ViewStyle = { alignItems: 'center', gap: 8 }
