import {
  mdiAirConditioner,
  mdiCalendarSync,
  mdiCamera,
  mdiCar,
  mdiCellphoneLock,
  mdiGift,
  mdiPaw,
  mdiRecycle,
  mdiShieldCheck,
  mdiTelevision,
} from '@mdi/js'
import { dorerSeal } from './badgeIcons'
import { roundedBox, type Drawing, type Drawings } from './Drawing'

const services: Record<string, [symbol: string, color: string]> = {
  'buy-recurrent': [mdiCalendarSync, '#00838f'],
  'eco-disposal': [mdiRecycle, '#2e7d32'],
  'gift-card': [mdiGift, '#c2185b'],
  'installation-air': [mdiAirConditioner, '#0277bd'],
  'installation-electronic': [mdiTelevision, '#4527a0'],
  'insurance-car': [mdiCar, '#283593'],
  'insurance-theft': [mdiCellphoneLock, '#c62828'],
  'plan-pet': [mdiPaw, '#ad5a00'],
  revelation: [mdiCamera, '#6a1b9a'],
  warranty: [mdiShieldCheck, '#1565c0'],
}

const grey = '#666'
const onGround = (symbol: string, color: string, box: string, ground: string): Drawing => ({
  box,
  paths: [
    { d: ground, color },
    { d: symbol, color: '#fff', fixed: true },
  ],
})
const onDisc = (symbol: string, color: string) =>
  onGround(symbol, color, '-6 -6 36 36', 'M12-6a18 18 0 1 0 0 36 18 18 0 0 0 0-36z')
const onCard = (symbol: string, color: string) =>
  onGround(symbol, color, '-3 -9 30 42', roundedBox(-3, -9, 30, 42, 5))
const alone = (symbol: string, color: string): Drawing => ({ paths: [{ d: symbol, color }] })

/** A service on a disc, as a bare symbol and on an upright card ("-v"), each in colour and in grey ("-bw"). */
const formsOf = (name: string, symbol: string, color: string): Drawings => ({
  [name]: onDisc(symbol, color),
  [`${name}-bw`]: onDisc(symbol, grey),
  [`${name}-symbol`]: alone(symbol, color),
  [`${name}-symbol-bw`]: alone(symbol, grey),
  [`${name}-v`]: onCard(symbol, color),
  [`${name}-v-bw`]: onCard(symbol, grey),
})

/** The services that are offered with a product. */
export const offeredServiceIcons: Drawings = {
  ...Object.assign(
    {},
    ...Object.entries(services).map(([name, look]) => formsOf(`service-${name}`, ...look)),
  ),
  'service-prime': dorerSeal('#0433ff', '#ffff00'),
  'service-prime-atomic': dorerSeal('#ffd54a', '#2b2d33'),
  'service-prime-atomic-bw': dorerSeal('#333', '#fff'),
  'service-prime-bw': dorerSeal(grey, '#fff'),
}
