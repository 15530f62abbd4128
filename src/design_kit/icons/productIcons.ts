import {
  mdiAirplane,
  mdiBasketOutline,
  mdiBookOpenPageVariantOutline,
  mdiCarMultiple,
  mdiCarWrench,
  mdiClipboardCheckOutline,
  mdiCogOutline,
  mdiEarth,
  mdiEyeOutline,
  mdiFormatListChecks,
  mdiPackageVariantClosed,
  mdiRulerSquare,
  mdiShieldCheckOutline,
  mdiStorefront,
  mdiStorefrontOutline,
  mdiTire,
  mdiTruckFastOutline,
  mdiTruckOutline,
} from '@mdi/js'
import { icon, outline, type Drawings } from './Drawing'

/** A carton with an arrow along the side that is measured. */
const measured = (arrow: string) => outline(`M6 8h10v10H6zM6 8l4-4h10l-4 4M20 4v10l-4 4${arrow}`, 1.4)

/** Signs for products, their condition, and how they reach the customer. */
export const productIcons: Drawings = {
  'automotive-compatible-cars': icon(mdiCarMultiple),
  'icon-airplane': icon(mdiAirplane),
  'icon-appearance-condition': icon(mdiEyeOutline),
  'icon-basket': icon(mdiBasketOutline),
  'icon-delivery': icon(mdiTruckFastOutline),
  'icon-dimensions-depth': measured('M18.7 20.7l4-4M18.7 18.5v2.2h2.2M22.7 18.9v-2.2h-2.2'),
  'icon-dimensions-height': measured('M2.5 8v10M.9 9.6L2.5 8l1.6 1.6M.9 16.4L2.5 18l1.6-1.6'),
  'icon-dimensions-info': icon(mdiRulerSquare),
  'icon-dimensions-width': measured('M6 21.5h10M7.6 19.9L6 21.5l1.6 1.6M14.4 19.9l1.6 1.6-1.6 1.6'),
  'icon-functioning-condition': icon(mdiCogOutline),
  'icon-international': icon(mdiEarth),
  'icon-itens-condition': icon(mdiFormatListChecks),
  'icon-package-condition': icon(mdiPackageVariantClosed),
  'icon-pickup-autostore': icon(mdiCarWrench),
  'icon-pickup-store': icon(mdiStorefrontOutline),
  'icon-pickup-store-b': icon(mdiStorefront),
  'icon-status': icon(mdiClipboardCheckOutline),
  'icon-synopsis': icon(mdiBookOpenPageVariantOutline),
  'icon-tire': icon(mdiTire),
  'icon-truck': icon(mdiTruckOutline),
  'icon-warranty-condition': icon(mdiShieldCheckOutline),
}
