import type { ComponentType } from 'react'
import type { ModalState } from '../store/page/modal'
import { PickupOrDeliveryDialog } from './pickup_or_delivery/PickupOrDeliveryDialog'
import { ReportAbuseDialog } from './report/ReportAbuseDialog'

/** What every dialog gets. It shows while `show` says so, and asks to be hidden. */
export type DialogProps = {
  readonly productId: string
  readonly params?: ModalState['params']
  readonly show: boolean
  readonly onHide: () => void
}

/** The page's dialogs by the names under which `showModal` opens them. */
export const dialogs: Readonly<Record<string, () => ComponentType<DialogProps>>> = {
  'modal-pickup-store-b': () => PickupOrDeliveryDialog,
  'modal-report-abuse': () => ReportAbuseDialog,
}
