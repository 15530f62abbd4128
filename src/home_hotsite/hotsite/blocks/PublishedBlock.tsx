import { View, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { gridInSection } from '../../../content_blocks'
import { BlockBoundary, Factory } from '../../../content_engine'
import type { ComponentData } from '../../../core/api'
import type { HotsiteEntry } from '../../../listing'
import { hotsiteBlocks } from './hotsiteBlocks'
import { useBlockPage, type Block } from './useBlockPage'

/** What editors published at one place of the page. One that breaks or that nobody knows draws nothing. */
export function PublishedBlock({ entry }: { entry: HotsiteEntry }) {
  const { component } = entry
  const type = component?.type?.toLowerCase()
  if (!component || !type) return null
  return (
    <BlockBoundary name={type}>
      {type === 'zemba-content' ? (
        <NestedBlocks component={component} />
      ) : (
        <SingleBlock entry={entry} component={component} type={type} />
      )}
    </BlockBoundary>
  )
}

function SingleBlock({ type, ...block }: Block & { type: string }) {
  const page = useBlockPage()
  const draw = hotsiteBlocks.get(type)
  if (draw) return draw(block, page)
  const { configs, theme, press, hotsiteType, preferredPaymentOption } = page
  return (
    <Factory
      screenName="hotsite"
      publicationData={block.entry}
      componentData={block.component}
      configs={configs}
      theme={theme}
      onPress={press}
      hotsiteType={hotsiteType}
      preferredPaymentOption={preferredPaymentOption}
    />
  )
}

function NestedBlocks({ component }: { component: ComponentData }) {
  const isCard = component.cardColor === 'branco'
  const blocks = (component.children ?? []).map((child, index) => (
    <PublishedBlock
      key={`${child._id}${index}`}
      entry={{ component: isCard ? gridInSection(child) : child }}
    />
  ))
  if (!isCard) return <View>{blocks}</View>
  return <BrandContainer style={card}>{blocks}</BrandContainer>
}

const card: ViewStyle = { marginVertical: 12, overflow: 'hidden' }
