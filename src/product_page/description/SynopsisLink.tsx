/*
 * Draws a row, for books only, that opens the description dialog under the title 'Sinopse' and
 * records that the synopsis was read.
 */
import type { ViewStyle } from 'react-native'
import { Svg, Text, View } from '../../design_kit'
import { isBooks } from '../product/categories'
import { useConfiguration } from '../store/pageHooks'
import { synopsisRead } from '../store/page/events'
import { showModal } from '../store/page/modal'
import { useBreadcrumb } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'

/** Opens a book's synopsis. */
export function SynopsisLink({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  // Both hooks run before the early return, so their order stays the same when the breadcrumb
  // arrives later.
  const isBook = isBooks(useConfiguration(), useBreadcrumb(productId))
  if (!isBook) return null
  function read() {
    // `DescriptionDialog` takes its title from here; without it the heading would be 'Descrição'.
    dispatch(showModal('modal-description', { title: 'Sinopse' }))
    dispatch(synopsisRead())
  }
  return (
    <ArrowLinkRow onPress={read}>
      <View inline style={row}>
        <Svg image="icon-synopsis" width={22} height={22} />
        <Text>Leia a sinopse</Text>
      </View>
    </ArrowLinkRow>
  )
}

const row: ViewStyle = { alignItems: 'center', gap: 5 }
