/*
 * Picks at most one legal notice by the product's categories and draws its lines, or nothing. The
 * categories come from two places in the store, the published page's routing and the product's own
 * breadcrumb, and the notice appears as soon as either of them is enough.
 */
import type { ViewStyle } from 'react-native'
import { Text, View } from '../../design_kit'
import { isAlcoholicaBeverages, isBabyDisclaimer } from '../product/categories'
import { useConfiguration } from '../store/pageHooks'
import { useBreadcrumb, useComposition } from '../store/productHooks'

/** The notices that the law requires for alcohol and for substitutes of breast milk. */
export function ProductDisclaimer({ productId }: { productId: string }) {
  const configuration = useConfiguration()
  const published = useComposition(productId)?.routing?.breadcrumb
  const known = useBreadcrumb(productId)
  // Either source can still be undefined, so each falls back to an empty list before they are
  // joined.
  const breadcrumb = [...(published ?? []), ...(known ?? [])]
  // Alcohol is tested first and wins if both match; with no match the result is false.
  const lines =
    (isAlcoholicaBeverages(configuration, breadcrumb) && alcohol) ||
    (isBabyDisclaimer(configuration, breadcrumb) && baby)
  if (!lines) return null
  return (
    <View style={notice}>
      {lines.map((line) => (
        <Text key={line}>{line}</Text>
      ))}
    </View>
  )
}

const alcohol = [
  'É proibida a venda e consumo de bebidas alcoólicas para menores de 18 anos.',
  'Beba com moderação. Se beber não dirija.',
]
const baby = [
  'O Ministério da Saúde informa: O aleitamento materno evita infecções e alergias e é recomendado até os 2 (dois) anos de idade ou mais. Após os 6 (seis) meses de idade continue amamentando seu filho e ofereça novos alimentos.',
]
const notice: ViewStyle = { gap: 6, padding: 10 }
