/*
 * Adapts published blocks to the components that draw them, one small cell for each kind. Each
 * cell wraps its component in a View with the box computed by the grid, and takes what else it
 * needs, such as configs and the press handler, from the shared page. Cells whose content is
 * itself a grid also pass the box's width down.
 */
import { View } from 'react-native'
import { ContentKit, Factory } from '../../../../content_engine'
import { HotsiteService } from '../../../../listing'
import { ZembaCarousel } from '../../../showcases/carousel/ZembaCarousel'
import { ZembaRichText } from '../../../text/ZembaRichText'
import { ExpandableCard } from '../../ExpandableCard'
import type { GridCellProps } from '../GridPage'

/** A navigation has columns of its own within the cell. */
export function NavigationCell({ item, style, page }: GridCellProps) {
  // The content is taken out of the model so that the cell's width can be added to it without
  // changing the prepared object.
  const { content, ...model } = HotsiteService.setupZembaNavigation(item)
  // Without this width the inner grid would measure itself by the window and overflow its cell.
  return (
    <View style={style}>
      <ContentKit.ZembaGrid
        data={{ ...model, content: { ...content, width: style.width } }}
        configs={page.configs}
        onPress={page.press}
      />
    </View>
  )
}

export const RichTextCell = ({ item, style, page }: GridCellProps) => (
  <View style={style}>
    <ZembaRichText
      componentData={item}
      configs={page.configs}
      theme={page.theme}
      onPress={page.press}
      isZembaNavigation
    />
  </View>
)

/**
 * Takes no page: the card needs only the question and its answer.
 */
export const QuestionCell = ({ item, style }: GridCellProps) => (
  <View style={style}>
    <ExpandableCard title={item.faqTitle as string} text={item.faqText as string} />
  </View>
)

export const CouponCell = ({ item, style, page }: GridCellProps) => (
  <View style={style}>
    <ContentKit.CrossCupomWrapper configs={page.configs} data={item} />
  </View>
)

/**
 * The same block serves twice, as the carousel's content and as the component of its hotsite.
 */
export const CarouselCell = ({ item, style, page }: GridCellProps) => (
  <View style={style}>
    <ZembaCarousel
      hotsite={{ component: item }}
      content={item}
      configs={page.configs}
      preferredPaymentOption={page.preferredPaymentOption}
      style={{ marginBottom: 20 }}
    />
  </View>
)

/** Any other block; a grid within the grid keeps to its cell. */
export const FactoryCell = ({ item, style, page }: GridCellProps) => (
  <View style={style}>
    <Factory
      screenName="home"
      configs={page.configs}
      componentData={item.type === 'zemba-grid' ? { ...item, width: style.width } : item}
      publicationData={{ ...page.model, component: item }}
      theme={page.theme}
      onPress={page.press}
    />
  </View>
)
