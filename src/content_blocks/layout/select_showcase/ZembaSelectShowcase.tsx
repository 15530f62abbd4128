/*
 * Keeps which option is chosen and hands that option to SelectShowcaseCard, split by readOption
 * into cover and links. A choice made in the card comes back through choose, which stores the
 * index and reports it to analytics; the next drawing then shows the other option.
 */
import { useState } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import type { BlockConfigs, PublishedItem } from '../../../content_engine'
import { logAnalyticsSelectEvent } from '../../../core/tracking'
import { optionLabel, readOption } from './readOption'
import { SelectShowcaseCard } from './SelectShowcaseCard'

/** Shows one of several published options, which the customer chooses: a cover, its description and its links. */
export function ZembaSelectShowcase(props: ZembaSelectShowcaseProps) {
  const { children, publicationTitle, department = '', configs, onPress, verticalSpace, style } = props
  const [chosen, setChosen] = useState(0)
  // Gaps go before anything is counted, so that labels, chosen and options share the same
  // positions: of [A, null, B] the index 1 means B.
  const options = (children ?? []).filter(Boolean)
  const option = options[chosen]
  // Must stay below useState, since hooks have to run in every drawing. An empty list draws
  // nothing.
  if (!option) return null

  // Analytics get the title of the option, not the coverTitle that the customer reads.
  const log = (event: string, { title }: PublishedItem) =>
    logAnalyticsSelectEvent(configs?.brand, department, event, title)
  function choose(index: number) {
    setChosen(index)
    if (options[index]) log('selecao_de_modelo', options[index])
  }
  // Without links the card is left out, and only the container with its title remains.
  const { cover, links } = readOption(option)
  return (
    <View style={[verticalSpace && { marginVertical: 12 }, style]}>
      <BrandContainer title={publicationTitle}>
        {links.length > 0 && (
          <SelectShowcaseCard
            cover={cover}
            links={links}
            labels={options.map(optionLabel)}
            chosen={chosen}
            onChoose={choose}
            onReadMore={() => log('leia_mais', option)}
            configs={configs}
            department={department}
            onPress={onPress}
          />
        )}
      </BrandContainer>
    </View>
  )
}
type ZembaSelectShowcaseProps = {
  /** The published options. */
  children?: PublishedItem[]
  publicationTitle?: string
  /** The part of the shop that analytics name. */
  department?: string
  configs?: BlockConfigs
  onPress?: (item: PublishedItem) => void
  /**
   * Adds a margin above and below; style comes after it and can override it.
   */
  verticalSpace?: boolean
  style?: StyleProp<ViewStyle>
}
