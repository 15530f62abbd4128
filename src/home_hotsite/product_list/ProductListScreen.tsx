import { useEffect, useRef, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { LoadingSpinner, Placeholder } from '../../brand_views'
import type { ProductCellRecord } from '../../core/api'
import { leaveBreadcrumb, useOpener } from '../../core/links'
import { LongList, type LongListRef } from '../../design_kit'
import { osName } from '../../platform/os'
import { OrderActionSheet } from './OrderActionSheet'
import { OrderHeader } from './OrderHeader'
import { ProductRow } from './ProductRow'
import { orderLabels } from './sortOrders'
import { useProductList, type ProductListProps } from './useProductList'

/** All products behind a shelf, in the order that the customer chooses. */
export function ProductListScreen(props: ProductListProps) {
  const { state, reload } = useProductList(props)
  const [order, setOrder] = useState(0)
  const [choosing, setChoosing] = useState(false)
  const open = useOpener(props.configs)
  const list = useRef<LongListRef<ProductCellRecord>>(null)
  useEffect(() => leaveBreadcrumb('ProductListScreen didMount', { type: 'log' }), [])

  if (state.status === 'failed') return <Placeholder onRetry={reload} />
  if (state.status === 'loading') {
    return (
      <View style={page}>
        <LoadingSpinner />
      </View>
    )
  }
  if (!state.data(0).length)
    return (
      <Placeholder
        icon="icon-search"
        title="Nenhum resultado encontrado"
        message="Esta lista não tem produtos"
        onRetry={reload}
      />
    )
  function choose({ index }: { index: number }) {
    setChoosing(false)
    if (index < 0 || index === order) return
    setOrder(index)
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }
  return (
    <View style={page}>
      <OrderHeader label={orderLabels[order]} onPress={() => setChoosing(true)} />
      <LongList
        ref={list}
        testID="products"
        data={state.data(order)}
        keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
        renderItem={({ item }) => <ProductRow cell={item} open={open} />}
        contentContainerStyle={osName === 'ios' ? { paddingTop: 10, paddingBottom: 20 } : undefined}
      />
      <OrderActionSheet
        visible={choosing}
        title="Selecione a ordem"
        options={orderLabels}
        itemIndex={order}
        onSelect={choose}
      />
    </View>
  )
}

const page: ViewStyle = { flex: 1, backgroundColor: '#ebeef0' }
