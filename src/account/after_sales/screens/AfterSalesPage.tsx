import { useRef, type ReactNode } from 'react'
import { ScrollView, type ViewStyle } from 'react-native'
import { openDeeplink, useOpener } from '../../../core/links'
import { AboveKeyboard } from '../../../platform/AboveKeyboard'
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
  const { load, beginAnew } = useRecord(screen)
  const { record, isLoading, isLoadingFailed, instructionModal } = useAfterSales()
  const open = useOpener()
  const list = useRef<ScrollView>(null)
  const { warningTitle, warningText = '' } = record

  /** Below what opens the screen begins anew: nobody sends the same request twice. */
  function leave() {
    beginAnew()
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
          {choice}
          {way && (
            <AfterSalesForm
              key={way}
              way={way}
              onComment={() => setTimeout(() => list.current?.scrollToEnd(), 200)}
            />
          )}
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
  /** None until the customer has chosen it. */
  way?: Way
  notice?: ReactNode
  choice?: ReactNode
  /** The link that opens once the confirmation is closed. */
  next: string
}

const page: ViewStyle = { backgroundColor: '#ededed' }
const content: ViewStyle = { padding: 8, paddingBottom: 32, gap: 8 }
