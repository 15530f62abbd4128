/*
 * Registers a section, which is drawn by Section on a page and by TabContent under a tab.
 */
import { View } from 'react-native'
import { publishedType } from '../../../content_engine'
import { onProductPage, PublicationContent } from '../../product_page/onProductPage'
import { TabContent } from '../navigation_tabs/TabContent'
import { Section } from './Section'

export const section = publishedType({
  // Only the exact value "branco" makes a card.
  read: ({ children, cardColor }) => ({ items: children ?? [], isCard: cardColor === 'branco' }),
  looks: {
    page: (section, page) => <Section {...section} page={page} />,
    // isCard is left out here: under a tab the items get no card.
    tab: ({ items }, page) => (
      <View>
        <TabContent entries={items} page={{ ...page, place: 'tab' }} />
      </View>
    ),
    product: onProductPage(() => PublicationContent),
  },
})
