import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { PublicationLabel, textsOf, type BlockProps } from '../../content_engine'

/** Published text, line by line. */
export function ZembaText({ componentData, publicationData, configs, theme, style }: ZembaTextProps) {
  const { textContent } = textsOf(componentData)
  const color = theme === 'black' ? 'white' : BrandManager.colors.darkGray
  return (
    <>
      <PublicationLabel configs={configs} publication={publicationData} />
      {textContent && (
        <View style={[{ padding: 12 }, style]}>
          {linesOf(textContent).map((line, index) => (
            <ScalableText key={index} style={{ color }}>
              {line}
            </ScalableText>
          ))}
        </View>
      )}
    </>
  )
}
type ZembaTextProps = BlockProps & { style?: StyleProp<ViewStyle> }

/** A phone draws no single text of any length: very long lines are cut. */
const linesOf = (text: string) => text.match(/.{1,15000}/gu) ?? []
