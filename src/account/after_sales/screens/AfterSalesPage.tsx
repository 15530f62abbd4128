import { useNavigationState } from '@react-navigation/native'
import { useRef, type ReactNode } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { openDeeplink, useOpener } from '../../../core/links'
import { NativeBridge } from '../../../core/shell'
import { AboveKeyboard } from '../../../platform/AboveKeyboard'
import { accountNavigation } from '../../navigation'
import { AccountMessageView } from '../../views/AccountMessageView'
import { AccountSpinner } from '../../views/AccountSpinner'
import { ChooseProductsModal } from '../overlays/ChooseProductsModal'
import { InstructionModal } from '../overlays/InstructionModal'
import { BankList, ReasonList } from '../overlays/lists'
import { OrderItemCard } from '../steps/OrderItemCard'
import { useAfterSales } from '../useAfterSales'
import { useRecord, type RecordScreen } from '../useRecord'
import type { Way } from '../ways'
import { AfterSalesForm } from './AfterSalesForm'

/** Loads what can be done with a product line, lets the customer fill in the form, and confirms the request. */
export function AfterSalesPage({ screen, way, notice, choice, next }: AfterSalesPageProps) {
  const { load, findChange } = useRecord(screen)
  const { record, isLoading, isLoadingFailed, instructionModal, button } = useAfterSales()
  const hasList = useNavigationState(({ routes }) => routes.some(({ name }) => name === 'Order'))
  const open = useOpener()
  const list = useRef<ScrollView>(null)
  const { warningTitle, warningText = '' } = record

  /** Goes back to the list of orders. If a link opened the form without the list, closes it and opens `next`. */
  function leave() {
    if (hasList) return accountNavigation.navigate('Order')
    if (!next.endsWith('/dismiss')) NativeBridge.Navigation.closeShellContainer()
    void openDeeplink(next)
  }
  if (isLoadingFailed)
    return (
      <AccountMessageView title="Falha na conexão" isLoading={isLoading} onPressButton={() => void load()} />
    )
  if (isLoading) return <AccountSpinner />
  if (warningTitle)
    return <AccountMessageView typeMessage="WARNING" title={warningTitle} description={warningText} />
  return (
    <>
      <AboveKeyboard style={page}>
        <ScrollView ref={list} keyboardShouldPersistTaps="handled" contentContainerStyle={content}>
          {notice}
          <OrderItemCard />
          <View aria-busy={button.loading} style={[steps, button.loading && locked]}>
            {choice}
            {way && (
              <AfterSalesForm
                key={way}
                way={way}
                findChange={findChange}
                onComment={() => setTimeout(() => list.current?.scrollToEnd(), 200)}
              />
            )}
          </View>
        </ScrollView>
      </AboveKeyboard>
      <BankList />
      <ReasonList />
      <ChooseProductsModal />
      {instructionModal.showModal && <InstructionModal closeModal={() => open({ leave })} />}
    </>
  )
}
type AfterSalesPageProps = {
  screen: RecordScreen
  /** Undefined until the customer has chosen it. */
  way?: Way
  notice?: ReactNode
  choice?: ReactNode
  /** The link that opens the list, for a form that was opened without it. */
  next: string
}

const page: ViewStyle = { backgroundColor: '#ededed' }
const content: ViewStyle = { padding: 8, paddingBottom: 32, gap: 8 }
const steps: ViewStyle = { gap: 8 }
const locked: ViewStyle = { pointerEvents: 'none' }
