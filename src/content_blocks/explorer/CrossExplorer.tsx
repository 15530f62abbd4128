import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import type { BlockConfigs, FlexTessikModel } from '../../content_engine'
import { BFFService, type ComponentData, type ProductCellRecord } from '../../core/api'
import { offerParameters, useOpener } from '../../core/links'
import { useNextCustomer } from '../../core/session'
import { Explorer } from './Explorer'
import { FoundProduct } from './FoundProduct'
import { profilesOf } from './profiles'
import type { Found } from './searchCategories'
import { useHearts } from './useHearts'

/** An endless list of products from what the customer likes. It starts again when the customer changes. */
export const CrossExplorer = (props: CrossExplorerProps) => <Discoveries key={useNextCustomer()} {...props} />

function Discoveries({ item, configs, screen = '' }: CrossExplorerProps) {
  const [products, setProducts] = useState<ProductCellRecord[]>([])
  const heartOf = useHearts(screen)
  const open = useOpener(configs)

  async function show(found: Found[]) {
    const cells = await new BFFService(screen).fetchProductCells(found.map(({ id }) => id))
    if (found.length && !cells.length) throw new Error('Produtos sem resposta')
    // The random order may bring products that are shown already.
    setProducts((shown) => [...shown, ...cells.filter(({ prodId }) => !holds(shown, prodId))])
  }
  return (
    <View style={{ margin: 10 }}>
      <Explorer clustersInfo={profilesOf(item.content.children as ComponentData)} getProductsIDs={show}>
        <View style={grid}>
          {products.map((product) => (
            <FoundProduct
              key={product.prodId}
              product={product}
              heart={heartOf(product)}
              onPress={() => open({ product: product.prodId, parameters: offerParameters(product) })}
            />
          ))}
        </View>
      </Explorer>
    </View>
  )
}
type CrossExplorerProps = {
  /** What the home has prepared: the published component. */
  item: FlexTessikModel
  configs?: BlockConfigs
  /** Whose settings the services read; without it those that all screens share. */
  screen?: string
}

const holds = (products: ProductCellRecord[], id: string) => products.some(({ prodId }) => prodId === id)

const grid: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap' }
