/*
 * Registers the tabs and two blocks that stand inside them, each with the looks it has in the
 * places it may appear. What the editors published is read into props here and joined with the
 * props of the page. ZembaNavigationTabs draws the tabs on pages and on the home alike; only
 * loading and pressing differ there.
 */
import { blockProps, homeTarget, publishedType, textsOf, type PublishedItem } from '../../../content_engine'
import { extraParams, openOnce } from '../../../core/links'
import { CoverWithPins } from '../../media/banner/CoverWithPins'
import { onProductPage } from '../../product_page/onProductPage'
import { PublicationTabs } from '../../product_page/PublicationTabs'
import { NavigationTabsList } from './NavigationTabsList'
import { ZembaNavigationTabs, type PublishedTabs } from './ZembaNavigationTabs'

/**
 * tabsJustify is passed on unread, because ZembaNavigationTabs interprets the switch itself with
 * isTrue.
 */
const read = (component: PublishedItem): PublishedTabs => ({
  ...textsOf(component, 'tabsTitle', 'tabsStyle', 'tabsInitialPage', 'backgroundColor'),
  tabsJustify: component.tabsJustify,
  children: component.children,
})

/** Tabs by an older name, which the home doesn't show. */
export const olderTabs = publishedType({
  read,
  looks: {
    page: (tabs, page) => <ZembaNavigationTabs {...blockProps(page)} {...tabs} />,
    product: onProductPage(() => PublicationTabs),
  },
})

/**
 * Borrows the page look of olderTabs, which must therefore be declared above: its draw is read
 * while the module loads.
 */
export const navigationTabs = publishedType({
  looks: { page: olderTabs.draw },
  home: {
    // Extra parameters are spread last, so they win over published fields of the same name.
    load: (component) => ({ ...component, ...extraParams(component) }),
    look: (component, page) => (
      <ZembaNavigationTabs
        {...blockProps(page)}
        {...textsOf(component, 'department')}
        {...read(component)}
        // On the home a press of these belongs to no campaign.
        onPress={(item) => openOnce(page.model, homeTarget(item), page.configs)}
      />
    ),
  },
})

export const tabsCover = publishedType({
  looks: {
    tab: (cover, { configs, department, press }) => (
      <CoverWithPins configs={configs} department={department} onPress={press}>
        {cover}
      </CoverWithPins>
    ),
  },
})

export const tabsList = publishedType({
  looks: {
    tab: (list, { department, press }) => (
      <NavigationTabsList type="full" department={department} onPress={press}>
        {list}
      </NavigationTabsList>
    ),
    // InnerTabs sets this place for its content; unlike the look above, the list gets no type
    // here.
    innerTab: (list, { department, press }) => (
      <NavigationTabsList department={department} onPress={press}>
        {list}
      </NavigationTabsList>
    ),
  },
})
