/*
 * Turns the children of a published block into numbered tabs and opens the link of the product
 * whose tab is showing. A tab change writes its index into a ref; the container's action and the
 * picture in each tab both read it back through openShown.
 */
import { useRef } from 'react'
import { BrandContainer } from '../../../brand_views'
import { PublicationLabel, textsOf, type BlockProps } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { productOfLink, useOpener } from '../../../core/links'
import { Tab, Tabs } from '../../../design_kit'
import { Top10ProductTab } from './Top10ProductTab'

/** Ranked products under numbered tabs. */
export function Top10Products({ componentData, publicationData, configs }: BlockProps) {
  const open = useOpener(configs)
  // A ref and not state, since nothing drawn here depends on the shown tab and a change needs no
  // new render. It points at the first product until onTabChange reports another.
  const current = useRef(0)
  const products = (componentData?.children ?? []).map((child) => textsOf(child))
  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!products.length) return null

  // Reads the ref when pressed, so one function serves all tabs: after onTabChange(2) it opens
  // products[2], the third product. An index without a product passes undefined on instead of
  // throwing.
  const openShown = () => open(productOfLink(products[current.current]?.productUrl))
  return (
    <>
      <PublicationLabel configs={configs} publication={publicationData} />
      <BrandContainer
        title={textsOf(componentData).titlePublication}
        titleStyle={{ fontSize: BrandManager.font.size.md, color: BrandManager.colors.darkGray }}
        actionTitle="ver produto"
        onActionPress={openShown}
        style={{ marginTop: 15 }}
      >
        <Tabs justify={false} variant="terciary" onTabChange={(index) => (current.current = index)}>
          {products.map((product, index) => (
            <Tab key={index} heading={`${index + 1}`} backgroundImage={product.imageProductUrl}>
              <Top10ProductTab {...product} index={index} openProduct={openShown} />
            </Tab>
          ))}
        </Tabs>
      </BrandContainer>
    </>
  )
}
