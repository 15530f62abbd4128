/*
 * Turns the state of useVouchers into one of four views: a failure message, a spinner, a notice or
 * the list. The lists of the back end are flattened into rows of titles and cards, and reaching
 * the end of these asks for the next page. The confirmation of an activation is drawn beside that
 * choice, so it stays up whichever view is showing.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { ListFoot } from '../../brand_views'
import { restOf } from '../../core/loading'
import { LongList } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import { AccountMessageView } from '../views/AccountMessageView'
import { AccountSpinner } from '../views/AccountSpinner'
import { useVouchers } from './useVouchers'
import { setShowModal } from './voucherActions'
import { VoucherCard } from './VoucherCard'
import type { Voucher, VoucherList } from './VoucherList'
import { VoucherUnlockedDialog } from './VoucherUnlockedDialog'

/** The customer's vouchers, usable ones first. */
export function VouchersScreen() {
  // Called once here and passed down, so that the dialog and the list share one set of state and
  // functions.
  const vouchers = useVouchers()
  const { showModal, buttonMessage } = vouchers.state
  const dispatch = useDispatch()
  return (
    <>
      <Vouchers {...vouchers} />
      {showModal && (
        <VoucherUnlockedDialog message={buttonMessage} closeModal={() => dispatch(setShowModal(false))} />
      )}
    </>
  )
}

function Vouchers({ state, loadMore, activate, retry }: ReturnType<typeof useVouchers>) {
  const [first] = state.vouchers
  // Must come before the check for loading: a retry sets loading while loadingFailed is still
  // true, and the message then stays with a busy button instead of giving way to the spinner.
  if (state.loadingFailed) return <AccountMessageView isLoading={state.loading} onPressButton={retry} />
  if (state.loading) return <AccountSpinner />
  // A notice is recognised by the first list alone, and its texts take the place of the whole
  // list. It gets no button, as there is nothing to retry.
  if (first?.id === 'ATTENTION')
    return <AccountMessageView typeMessage="VOUCHER" title={first.title} description={first.message} />
  // Lists may arrive without any voucher in them, so emptiness is judged by the rows and not by
  // the number of lists.
  const rows = rowsOf(state.vouchers)
  if (!rows.length) return <AccountMessageView typeMessage="VOUCHER" {...none} />
  return (
    <View style={page}>
      <LongList
        testID="vouchers"
        data={rows}
        extraData={state.buttonCardDisabled}
        keyExtractor={({ key }) => key}
        getItemType={({ voucher }) => (voucher ? 'VOUCHER' : 'TITLE')}
        renderItem={({ item: { voucher, list } }) =>
          voucher ? (
            <VoucherCard
              voucher={voucher}
              listId={list.id}
              isDisabled={state.buttonCardDisabled}
              onActivate={activate}
            />
          ) : (
            <BrandText accessibilityRole="header" content={list.title} style={title} />
          )
        }
        ListFooterComponent={
          <ListFoot rest={restOf(state.hasMoreItems, state.isMoreFailed)} onRetry={() => loadMore(true)} />
        }
        contentContainerStyle={foot}
        onEndReached={() => loadMore()}
        onEndReachedThreshold={0.5}
      />
    </View>
  )
}

/** Fallback for texts that the back end may leave out. */
const none = {
  title: 'Nenhum vale por aqui',
  description: 'Quando receber um vale-compra, ele aparece aqui.',
}

/**
 * A row without a voucher is the title of its list.
 */
type Row = { key: string; list: VoucherList; voucher?: Voucher }

/** A title for each list that has vouchers, followed by these. */
const rowsOf = (lists: readonly VoucherList[]): Row[] =>
  lists.flatMap((list, place) => {
    const { values = [] } = list
    // Keys are built from positions: two vouchers in the first list and one in the third give "0",
    // "0/0", "0/1", "2" and "2/0". A further page is appended within its list, so the rows already
    // shown keep their keys.
    const vouchers = values.map((voucher, index) => ({ key: `${place}/${index}`, list, voucher }))
    return values.length ? [{ key: `${place}`, list }, ...vouchers] : []
  })

const page: ViewStyle = { flex: 1, backgroundColor: '#ededed' }
const title: TextStyle = { marginHorizontal: 12, marginTop: 20, marginBottom: 4, fontSize: 24, color: '#000' }
const foot: ViewStyle = { paddingBottom: 24 }
