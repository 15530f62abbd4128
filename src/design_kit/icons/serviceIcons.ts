import {
  mdiAirConditioner,
  mdiCartOutline,
  mdiCellphoneLock,
  mdiCloverOutline,
  mdiFridgeOutline,
  mdiLaptop,
  mdiShieldCheckOutline,
  mdiTicketPercentOutline,
  mdiTools,
} from '@mdi/js'
import { icon, type Drawings } from './Drawing'

/** Services that go with a product, and other signs of the basket. */
export const serviceIcons: Drawings = {
  'icon-cart': icon(mdiCartOutline),
  'icon-coupon': icon(mdiTicketPercentOutline),
  'icon-lottery': icon(mdiCloverOutline),
  'icon-online-debit': icon(mdiLaptop),
  'icon-remove-service': {
    box: '0 0 18 18',
    paths: [
      { d: 'M9 1a8 8 0 1 0 0 16A8 8 0 1 0 9 1z', color: '#000', line: 1 },
      { d: 'M6 6l3 3 3-3M6 12l3-3 3 3', color: '#000', line: 1.2 },
    ],
  },
  'icon-service-air-conditioner': icon(mdiAirConditioner),
  'icon-service-assembly': icon(mdiTools),
  'icon-service-fridge': icon(mdiFridgeOutline),
  'icon-service-theft': icon(mdiCellphoneLock),
  'icon-service-warranty': icon(mdiShieldCheckOutline),
  'icon-service-warranty-colourful': {
    paths: [
      { d: 'M12 2l8 3v6c0 5-3.3 9.4-8 11-4.7-1.6-8-6-8-11V5z', color: '#6621ce', fixed: true },
      { d: 'M12 2l8 3v6c0 5-3.3 9.4-8 11z', color: '#8345d7', fixed: true },
      { d: 'M8 12l2.8 2.8L16 9.4', color: '#feec3c', line: 2, fixed: true },
    ],
  },
}
