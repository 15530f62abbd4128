/*
 * Shows the known measures of a product in centimetres, each with an icon, and below them a row
 * that opens the description dialog. It draws nothing unless the product is furniture and at least
 * one measure is known. The row has its own condition, so the measures can stand without it.
 */
import type { ViewStyle } from 'react-native'
import { getTextTransform, Svg, Text, View } from '../../../design_kit'
import { isFurnitures } from '../../core/product/categories'
import { showModal } from '../../store/page/modal'
import { useBrand, useConfiguration } from '../../store/pageHooks'
import { useBreadcrumb, useProduct } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'
import { useHasDialog } from '../shared/pageDoors'

/** How much room a piece of furniture takes, with the way to its description. */
export function ProductDimensions({ productId }: { productId: string }) {
  const configuration = useConfiguration()
  const breadcrumb = useBreadcrumb(productId)
  const dimensions = useProduct(productId)?.dimensions ?? {}
  // A missing measure or a 0 is dropped: height 80, width 0 and depth 40 give two cells, for
  // height and depth.
  const known = sides.filter(({ key }) => dimensions[key])
  if (!known.length || !isFurnitures(configuration, breadcrumb)) return null
  return (
    <View style={section}>
      <View style={cells}>
        {known.map(({ key, label }) => (
          <View key={key} inline style={cell}>
            <Svg image={`icon-dimensions-${key}`} width={40} height={40} fill="#666" />
            <View>
              <Text strong>{label}:</Text>
              <Text>{dimensions[key]} cm</Text>
            </View>
          </View>
        ))}
      </View>
      <DescriptionRow />
    </View>
  )
}

function DescriptionRow() {
  const dispatch = usePageDispatch()
  const brand = useBrand()
  // On a page without this dialog the row would lead nowhere, so it is left out.
  if (!useHasDialog('modal-description')) return null
  return (
    <ArrowLinkRow
      spacing={null}
      spacingTop="sm"
      spacingBottom="xs"
      separatorSpacing={null}
      onPress={() => dispatch(showModal('modal-description', { title: 'Descrição' }))}
    >
      <Text strong>{getTextTransform(brand, 'Descrição do Produto', true)}</Text>
    </ArrowLinkRow>
  )
}

/**
 * The order here is the order on the screen. The keys serve both to read the measure and to build
 * the icon's name, as in icon-dimensions-height, so they must match both.
 */
const sides = [
  { key: 'height', label: 'Altura' },
  { key: 'width', label: 'Largura' },
  { key: 'depth', label: 'Profundidade' },
] as const

const section: ViewStyle = { paddingVertical: 10, paddingHorizontal: 15 }
const cells: ViewStyle = { gap: 5, paddingBottom: 5 }
const cell: ViewStyle = { alignItems: 'center', gap: 10 }
