/*
 * Links the names that the page's code dispatches to the components that draw the dialogs. For
 * example, `SynopsisLink` dispatches `showModal` with 'modal-description' and a title, that name
 * leads to `DescriptionDialog`, and the dialog reads the title from its `params`. Each entry is a
 * function, so a component is read only when its entry is called; this lets a dialog's module
 * import this one in a circle without meeting an unset binding as the modules load. The components
 * all accept the same `DialogProps`, so whatever draws them needn't know which one it has.
 */
import type { ComponentType } from 'react'
import { AddressDialog } from './choice/AddressDialog'
import { AutomotiveCompatibilityDialog } from './choice/AutomotiveCompatibilityDialog'
import { VariationsDialog } from './choice/VariationsDialog'
import type { DialogProps } from './DialogProps'
import { MoreOffersDialog } from './offers/MoreOffersDialog'
import { InstallmentsDialog } from './payment/InstallmentsDialog'
import { IvuOrderDialog } from './payment/IvuOrderDialog'
import { PickupStoreDialog } from './pickup/PickupStoreDialog'
import { ServiceCenterDialog } from './pickup/ServiceCenterDialog'
import { PickupOrDeliveryDialog } from './pickup_or_delivery/PickupOrDeliveryDialog'
import { BookAuthorDialog } from './reading/BookAuthorDialog'
import { DescriptionDialog } from './reading/DescriptionDialog'
import { SpecificationDialog } from './reading/SpecificationDialog'
import { ReportAbuseDialog } from './report/ReportAbuseDialog'
import { AssortedSheet } from './sheets/condition/AssortedSheet'
import { InternationalConditionSheet } from './sheets/condition/InternationalConditionSheet'
import { RewrappedSheet } from './sheets/condition/RewrappedSheet'
import { UsedConditionSheet } from './sheets/condition/UsedConditionSheet'
import { UsedProductSheet } from './sheets/condition/UsedProductSheet'
import { InternationalPurchaseSheet } from './sheets/import/InternationalPurchaseSheet'
import { MundoSheet } from './sheets/import/MundoSheet'
import { GiftSheet } from './sheets/pickup/GiftSheet'
import { KelmDeliveryInfoSheet } from './sheets/pickup/KelmDeliveryInfoSheet'
import { PickupStoreInfoSheet } from './sheets/pickup/PickupStoreInfoSheet'
import { PickupStorePublicationDialog } from './sheets/pickup/PickupStorePublicationDialog'
import { ServiceCenterInfoSheet } from './sheets/pickup/ServiceCenterInfoSheet'

/** The page's dialogs by the names under which `showModal` opens them. */
export const dialogs: Readonly<Record<string, () => ComponentType<DialogProps>>> = {
  'freight-pickup-store': () => PickupStorePublicationDialog,
  'modal-address': () => AddressDialog,
  'modal-assorted': () => AssortedSheet,
  'modal-automotive-compatibility': () => AutomotiveCompatibilityDialog,
  'modal-book-author-info': () => BookAuthorDialog,
  'modal-description': () => DescriptionDialog,
  'modal-gift': () => GiftSheet,
  'modal-info-pickup-autostore': () => ServiceCenterInfoSheet,
  'modal-info-pickup-store': () => PickupStoreInfoSheet,
  'modal-installments': () => InstallmentsDialog,
  'modal-internacional-purchase': () => InternationalPurchaseSheet,
  'modal-international': () => InternationalConditionSheet,
  'modal-kelm-info': () => KelmDeliveryInfoSheet,
  'modal-more-offers': () => MoreOffersDialog,
  'modal-pickup-autostore': () => ServiceCenterDialog,
  'modal-pickup-store': () => PickupStoreDialog,
  'modal-pickup-store-b': () => PickupOrDeliveryDialog,
  'modal-product-used': () => UsedProductSheet,
  'modal-report-abuse': () => ReportAbuseDialog,
  'modal-rewrapped': () => RewrappedSheet,
  'modal-specs': () => SpecificationDialog,
  'modal-used': () => UsedConditionSheet,
  // This name and `variations` are bare words without the 'modal-' that most of the others carry,
  // so the prefix can't be taken for granted when a name is put together.
  mundo: () => MundoSheet,
  'order-ivu': () => IvuOrderDialog,
  // The keys are plain strings to the type checker: a misspelt name still compiles and finds no
  // entry at runtime. Whoever renames a key must change the `showModal` calls that use it too.
  variations: () => VariationsDialog,
}
