/*
 * Turns a block's children into tabs inside a card, with an optional title above. The children's
 * own texts give the heading and icon, and PublicationContent draws what they hold in turn, so
 * other blocks can be nested in a tab.
 */
import { textsOf } from '../../content_engine'
import { Card, Spacing, Tab, Tabs, Title } from '../../design_kit'
import { PublicationContent, type ProductPageBlock } from './onProductPage'

/** Blocks behind headings. */
export function PublicationTabs({ component, page }: ProductPageBlock) {
  const { tabsTitle, tabsStyle } = textsOf(component, 'tabsTitle', 'tabsStyle')
  return (
    <Card style={{ flexBasis: 'auto' }}>
      {tabsTitle && (
        <Spacing paddingTop="xs" paddingLeft="xs" paddingRight="xs">
          <Title>{tabsTitle}</Title>
        </Spacing>
      )}
      <Tabs variant={tabsStyle} justify={false} spacing="sm">
        {component.children?.map((tab, index) => {
          // Editors' "Nenhum" stands for no icon and must not reach Tab as an icon's name.
          const { tabText, tabIcon } = textsOf(tab, 'tabText', 'tabIcon')
          return (
            <Tab key={tab._id ?? index} heading={tabText} icon={tabIcon === 'Nenhum' ? undefined : tabIcon}>
              <PublicationContent component={tab} page={page} />
            </Tab>
          )
        })}
      </Tabs>
    </Card>
  )
}
