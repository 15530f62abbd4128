import {
  mdiAirplane,
  mdiBarcode,
  mdiBasketOutline,
  mdiBookOpenPageVariantOutline,
  mdiCarMultiple,
  mdiCarTireAlert,
  mdiCogOutline,
  mdiCreditCardOutline,
  mdiCurrencyUsd,
  mdiEarth,
  mdiEyeOutline,
  mdiFormatListChecks,
  mdiListStatus,
  mdiPackageVariantClosed,
  mdiRulerSquare,
  mdiSaleOutline,
  mdiShieldCheckOutline,
  mdiStorefrontOutline,
  mdiTruckOutline,
} from '@mdi/js'
import { icon, outline, type Drawing } from './Drawing'

const cube = 'M4 8l8-4 8 4v9l-8 4-8-4zM4 8l8 4 8-4M12 12v9'
const shop = 'M3 10V7l2-4h14l2 4v3M4 11v9h16v-9M3 7h18M9 20v-6h6v6'

/** Signs for products, what they cost, and how they reach the customer. */
export const productIcons: Record<string, Drawing> = {
  'automotive-compatible-cars': icon(mdiCarMultiple),
  'books-hardcover': {
    paths: [
      { d: 'M0 24V0l24 24z', color: '#2b2d33' },
      { d: 'M3 12.5h6a1 1 0 0 1 1 1v7H4a1 1 0 0 1-1-1z', color: '#f2c14e', fixed: true },
      { d: 'M4.4 19h5.6M5 14.6h3.4', color: '#2b2d33', line: 0.8, fixed: true },
    ],
  },
  'icon-airplane': icon(mdiAirplane),
  'icon-appearance-condition': icon(mdiEyeOutline),
  'icon-bank-slip': icon(mdiBarcode),
  'icon-basket': icon(mdiBasketOutline),
  'icon-credit-card': icon(mdiCreditCardOutline),
  'icon-delivery': icon(mdiTruckOutline),
  'icon-dimensions-depth': outline(`${cube}M1.5 20l5 2.5M1.5 20l.6 2M1.5 20l2-.4`, 1.5),
  'icon-dimensions-height': outline(
    'M9 8l6-3 6 3v8l-6 3-6-3zM9 8l6 3 6-3M3 4v16M1 6l2-2 2 2M1 18l2 2 2-2',
    1.5,
  ),
  'icon-dimensions-info': icon(mdiRulerSquare),
  'icon-dimensions-width': outline(
    'M6 6l6-3 6 3v7l-6 3-6-3zM6 6l6 3 6-3M3 20h18M5 18l-2 2 2 2M19 18l2 2-2 2',
    1.5,
  ),
  'icon-dollar-sign': icon(mdiCurrencyUsd),
  'icon-functioning-condition': icon(mdiCogOutline),
  'icon-international': icon(mdiEarth),
  'icon-itens-condition': icon(mdiFormatListChecks),
  'icon-offer-discount': icon(mdiSaleOutline),
  'icon-package-condition': icon(mdiPackageVariantClosed),
  'icon-pickup-autostore': outline(`${shop}M12 15.5v2`, 1.8),
  'icon-pickup-store': icon(mdiStorefrontOutline),
  'icon-pickup-store-b': outline(shop, 2),
  'icon-status': icon(mdiListStatus),
  'icon-synopsis': icon(mdiBookOpenPageVariantOutline),
  'icon-tire': icon(mdiCarTireAlert),
  'icon-truck': icon(mdiTruckOutline),
  'icon-warranty-condition': icon(mdiShieldCheckOutline),
}
