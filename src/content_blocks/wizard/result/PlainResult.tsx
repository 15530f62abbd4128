/*
 * Draws the result's two title texts as one title, its published blocks with bordered carousel
 * cells, and below a thin rule the row that starts over.
 */
import { View, type ViewStyle } from 'react-native'
import { textsOf } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { ZembaTitle } from '../../text/ZembaTitle'
import { ResultBlocks } from './ResultBlocks'
import type { ResultProps } from './ResultProps'

/** A title over what was published for the result, and a new beginning. */
export function PlainResult({ block, page, tell, onRestart }: ResultProps) {
  // Either text may be missing: "Leve" and "um livro" give "Leve um livro", while "um livro" alone
  // loses its leading space to `trim`.
  const { beforeTitleText = '', titleText = '' } = textsOf(block)
  const cells = { borderWidth: 1, borderColor: BrandManager.colors.gray, margin: 0 }
  return (
    <View style={{ backgroundColor: 'white' }}>
      <ZembaTitle>{`${beforeTitleText} ${titleText}`.trim()}</ZembaTitle>
      <ResultBlocks block={block} page={page} showCellBackground carouselContainerStyle={cells} />
      <View style={rule} />
      <Touchable
        onPress={() => {
          // `tell` holds the way of this drawing, so the report still names this result although a
          // restart follows.
          tell('RESET')
          onRestart()
        }}
        style={again}
      >
        <ZembaTitle>Começar novamente</ZembaTitle>
      </Touchable>
    </View>
  )
}

const rule: ViewStyle = { width: '90%', height: 1, alignSelf: 'center', backgroundColor: '#ddd' }
const again: ViewStyle = {
  width: '90%',
  height: 50,
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
}
