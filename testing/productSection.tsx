import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { findProduct } from '../backends/catalogue/products'
import { sampleProducts, type SampleKind } from '../backends/catalogue/samples'
import { keepCustomer } from '../src/product_page/customer/keepCustomer'
import { loadProduct } from '../src/product_page/page/loadProduct'
import { currentRoute } from '../src/product_page/store/navigation'
import { setCookie } from '../src/product_page/store/session/cookies'
import { startPhone, type PhoneOptions } from './phone'
import { openProductStore } from './productPage'

type Setting = PhoneOptions & {
  feature?: object
  /** The customer's postal code. */
  cep?: string
}

/** A section of a sample product's page, drawn alone, with a SKU chosen that is on sale. */
export async function drawSection(
  kind: SampleKind,
  section: (productId: string) => ReactNode,
  { feature, cep, ...options }: Setting = {},
) {
  const phone = startPhone(options)
  const id = sampleProducts[kind]
  const sku = findProduct(id)?.variations.find(({ stock }) => stock > 0)?.sku
  const page = openProductStore({ id, skuId: sku }, { feature })
  await page.dispatch(keepCustomer())
  if (cep) await page.dispatch(setCookie('persistentCep', cep))
  await page.dispatch(loadProduct(currentRoute(page.getState().nav)?.params ?? { id }))
  phone.draw(<Provider store={page}>{section(id)}</Provider>)
  return { ...phone, id, sku, page }
}
