import type { ComponentType } from 'react'
import { AddressDialog } from '../freight/AddressDialog'
import { AutomotiveCompatibilityDialog } from '../vehicles/AutomotiveCompatibilityDialog'
import { VariationsDialog } from '../variations/VariationsDialog'
import type { DialogProps } from '../shared/DialogProps'
import { MoreOffersDialog } from '../more_offers/MoreOffersDialog'
import { InstallmentsDialog } from '../payments/InstallmentsDialog'
import { IvuOrderDialog } from '../payments/wallet/IvuOrderDialog'
import { PickupStoreDialog } from '../pickup_stores/pickup/PickupStoreDialog'
import { ServiceCenterDialog } from '../pickup_stores/pickup/ServiceCenterDialog'
import { PickupOrDeliveryDialog } from '../pickup_stores/pickup_or_delivery/PickupOrDeliveryDialog'
import { BookAuthorDialog } from '../book_author/BookAuthorDialog'
import { DescriptionDialog } from '../description/DescriptionDialog'
import { SpecificationDialog } from '../description/SpecificationDialog'
import { ReportAbuseDialog } from '../questions/ReportAbuseDialog'
import { AssortedSheet } from '../conditions/AssortedSheet'
import { InternationalConditionSheet } from '../conditions/InternationalConditionSheet'
import { RewrappedSheet } from '../conditions/RewrappedSheet'
import { UsedConditionSheet } from '../conditions/UsedConditionSheet'
import { UsedProductSheet } from '../conditions/UsedProductSheet'
import { InternationalPurchaseSheet } from '../conditions/InternationalPurchaseSheet'
import { MundoSheet } from '../conditions/MundoSheet'
import { GiftSheet } from '../pickup_stores/guides/GiftSheet'
import { KelmDeliveryInfoSheet } from '../pickup_stores/guides/KelmDeliveryInfoSheet'
import { PickupStoreInfoSheet } from '../pickup_stores/guides/PickupStoreInfoSheet'
import { PickupStorePublicationDialog } from '../pickup_stores/guides/PickupStorePublicationDialog'
import { ServiceCenterInfoSheet } from '../pickup_stores/guides/ServiceCenterInfoSheet'

/** The page's dialogs, by the ids that `showModal` takes. */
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
  mundo: () => MundoSheet,
  'order-ivu': () => IvuOrderDialog,
  variations: () => VariationsDialog,
}
