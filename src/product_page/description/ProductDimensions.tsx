/*
 * Draws a cell with icon, label and length for each side that `useMeasures` reports, then a row
 * that opens the description dialog. `DescriptionLinks` asks the same hook and hides its own
 * description row when there are measures, so the two must keep using the same condition.
 */
import type { ViewStyle } from 'react-native'
import { getTextTransform, Svg, Text, View } from '../../design_kit'
import { showModal } from '../store/page/modal'
import { useBrand } from '../store/pageHooks'
import { usePageDispatch } from '../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'
import { useMeasures } from './useMeasures'

/** The dimensions of a piece of furniture, with a link to its description. */
export function ProductDimensions({ productId }: { productId: string }) {
  const measures = useMeasures(productId)
  // Covers products other than furniture as well as furniture whose lengths are all zero or
  // missing.
  if (!measures.length) return null
  return (
    <View style={section}>
      <View style={cells}>
        {measures.map(({ side, length }) => (
          <View key={side} inline style={cell}>
            <Svg image={`icon-dimensions-${side}`} width={40} height={40} fill="#666" />
            <View>
              <Text strong>{labels[side]}:</Text>
              <Text>{length} cm</Text>
            </View>
          </View>
        ))}
      </View>
      <DescriptionRow />
    </View>
  )
}

/**
 * Opens the dialog over the page instead of navigating; `DescriptionDialog` reads the title from
 * these parameters.
 */
function DescriptionRow() {
  const dispatch = usePageDispatch()
  const brand = useBrand()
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
 * The keys are the sides that `useMeasures` returns, which also complete the icon names, as in
 * `icon-dimensions-height`.
 */
const labels = { height: 'Altura', width: 'Largura', depth: 'Profundidade' }

const section: ViewStyle = { paddingVertical: 10, paddingHorizontal: 15 }
const cells: ViewStyle = { gap: 5, paddingBottom: 5 }
const cell: ViewStyle = { alignItems: 'center', gap: 10 }
