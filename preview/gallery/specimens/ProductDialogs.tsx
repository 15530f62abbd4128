/*
 * Mounts parts of the product page without the page around them: dialogs opened by name, a wallet
 * code and the screen of one variation. `ProductPage` creates a page store, loads the
 * configuration and the product into it, and only then renders its children. Everything inside
 * shares that store, so a button can dispatch a dialog and the `ModalHost` beside it can show it.
 */
import { useState, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { findProduct } from '../../../backends/catalogue/products'
import { sampleProducts } from '../../../backends/catalogue/samples'
import { useLoad } from '../../../src/core/loading'
import { Button, Loading, View, Wrapper } from '../../../src/design_kit'
import { VariationScreen } from '../../../src/product_page/variations/VariationScreen'
import { ModalHost } from '../../../src/product_page/page/ModalHost'
import { WalletCode } from '../../../src/product_page/payments/wallet/WalletCode'
import { CashbackInfo } from '../../../src/product_page/payments/CashbackInfo'
import { loadProduct } from '../../../src/product_page/page/loadProduct'
import { loadConfiguration } from '../../../src/product_page/store/configuration'
import { stackOf } from '../../../src/product_page/store/navigation'
import { showModal } from '../../../src/product_page/store/page/modal'
import { useMainOffer } from '../../../src/product_page/store/productHooks'
import { openPageStore } from '../../../src/product_page/page/pageStore'
import { usePageDispatch } from '../../../src/product_page/store/usePageState'
import { productEndpoints } from '../../shell/productEndpoints'
import type { Specimens } from '../specimen'

const id = sampleProducts.coloursAndSizes
/**
 * Takes the first variation with at least 10 in stock. If the product or such a variation is not
 * found, `sku` is undefined and is passed on like that.
 */
const sku = findProduct(id)?.variations.find(({ stock }) => stock > 9)?.sku
/** Dialogs that no page opens. They can still be opened by their names. */
const unopened = [
  'modal-info-pickup-store',
  'modal-installments',
  'modal-international',
  'modal-more-offers',
  'modal-pickup-store',
  'modal-report-abuse',
  'modal-specs',
  'variations',
]
/** The parameters that some of them need. */
const params = {
  id,
  sku,
  question: { question: 'A forma é grande?', owner: { name: 'Camila' }, questionDate: '2026-12-01' },
  answer: { _id: 'a1', answer: 'Sou melhor que você.', owner: { name: 'Zé' }, answerDate: '2026-12-02' },
}
/**
 * The flags are the text 'true', not booleans.
 */
const feature = { pix: 'true', showPickupStoreTitle: 'true' }

/** The page of a product without its sections. */
function ProductPage({ children }: { children: ReactNode }) {
  // The initializer runs once per mount, so a new render keeps the same store and its loaded
  // product.
  const [page] = useState(() => openPageStore(stackOf('produto', { id, skuId: sku })))
  const { status } = useLoad(id, async () => {
    // The configuration brings the endpoints of the gallery world, so it is dispatched ahead of
    // the product.
    page.dispatch(
      loadConfiguration({ endpoints: productEndpoints(`${location.origin}/worlds/gallery`), feature }),
    )
    // Awaited, so that the status does not turn ready before this dispatch has settled.
    await page.dispatch(loadProduct({ id, skuId: sku }))
  }).state
  // Any status but 'ready' shows the loader, so children can count on the load having finished
  // when they mount.
  return <Provider store={page}>{status === 'ready' ? children : <Loading />}</Provider>
}

/**
 * Has to be rendered inside `ProductPage`, whose store receives the dispatch. Every dialog gets
 * the same `params`, including those it has no use for.
 */
function Openers() {
  const dispatch = usePageDispatch()
  return (
    <View inline style={{ flexWrap: 'wrap', gap: 8 }}>
      {unopened.map((name) => (
        <Button key={name} size="sm" value={name} onPress={() => dispatch(showModal(name, params))} />
      ))}
    </View>
  )
}

/** As wide as on a tablet, so it scrolls sideways. */
function TabletOrder() {
  // The offer may be absent, and then the code is shown without its cashback part.
  const { offer } = useMainOffer(id)
  return (
    <Wrapper horizontal>
      <View style={{ width: 740 }}>
        <WalletCode
          code={`${location.origin}/worlds/gallery/wallet/code/1`}
          cashback={offer && <CashbackInfo offer={offer} />}
        />
      </View>
    </Wrapper>
  )
}

/**
 * Each specimen has a `ProductPage` of its own and therefore a separate store, so a dialog opened
 * in one does not appear in another.
 */
export const specimens: Specimens = {
  'dialogs that no page opens, by their names': (
    <ProductPage>
      <Openers />
      <ModalHost />
    </ProductPage>
  ),
  'a wallet order on a tablet': (
    <ProductPage>
      <TabletOrder />
    </ProductPage>
  ),
  'the values of one variation': (
    <ProductPage>
      <VariationScreen params={{ productId: id, varType: 'Cor' }} />
    </ProductPage>
  ),
}
