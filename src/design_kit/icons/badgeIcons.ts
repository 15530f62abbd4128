/*
 * Builds pictures in several colours by stacking shapes: later paths are painted over earlier
 * ones, so the ground comes first and letters and signs follow. A shape marked `fixed` keeps its
 * colour, while the others take the fill that the icon is asked for. A seal given a fill therefore
 * changes its ground and keeps its letters; 'icon-prime-white' has no ground, and there the fill
 * colours the letters. `Svg` uses each path's `d` as its key, so no two shapes of one drawing may
 * have the same `d`.
 */
import { mdiFacebook, mdiGooglePlus, mdiPinterest, mdiTwitter, mdiWhatsapp } from '@mdi/js'
import { cutOut, icon, roundedBox, type Drawing, type Drawings } from './Drawing'
import { lettering } from './lettering'

/** The subscription's seal: its name on a ground. */
export const dorerSeal = (ground: string, ink: string): Drawing => ({
  box: '0 0 60 21',
  paths: [
    { d: roundedBox(0, 0, 60, 21, 4), color: ground },
    { d: lettering('dorer', 7, 16), color: ink, line: 2.4, fixed: true },
  ],
})

/** Sends to the wallet's app in a store. */
const storeBadge = (width: number, sign: string, text: number): Drawing => ({
  box: `0 0 ${width} 20`,
  paths: [
    { d: roundedBox(0, 0, width, 20, 4), color: '#222' },
    { d: sign, color: '#fff', line: 1.8, fixed: true },
    { d: lettering('baixar', text, 15.2), color: '#fff', line: 1.6, fixed: true },
  ],
})

/**
 * One drawing serves three names in the table below. The arrow and the line under it reach from x
 * = 6 to 15, and the stroke adds 0.9 on each side, so the text can start at 21. The other store's
 * triangle ends further right, at 9.5 + 8 = 17.5, which is why its text starts at 26 and its badge
 * is 90 wide.
 */
const appStore = storeBadge(80, 'M10.5 4.5v7M7.3 8.5l3.2 3.2 3.2-3.2M6 15.3h9', 21)

/** Seals, stamps and badges in colours of their own. */
export const badgeIcons: Drawings = {
  'app-store': appStore,
  'books-hardcover': {
    paths: [
      { d: 'M0 24V0l24 24z', color: '#2b2d33' },
      {
        d: 'M4.4 11.5H10a1 1 0 0 1 1 1v9H4.4A1.9 1.9 0 0 1 2.5 19.6v-6.2a1.9 1.9 0 0 1 1.9-1.9z',
        color: '#f2c14e',
        fixed: true,
      },
      { d: 'M11 18H4.4a1.7 1.7 0 0 0 0 3.5', color: '#2b2d33', line: 0.7, fixed: true },
      { d: 'M5.2 14.3h3.6', color: '#2b2d33', line: 0.9, fixed: true },
    ],
  },
  'icon-heart-full-bf': cutOut('#e60014', [
    'M12 21.4l-1.5-1.3C5.4 15.4 2 12.3 2 8.5 2 5.4 4.4 3 7.5 3c1.7 0 3.4.8 4.5 2.1C13.1 3.8 14.8 3 16.5 3 19.6 3 22 5.4 22 8.5c0 3.8-3.4 6.9-8.5 11.6z',
    'M13 6.5l-4 6h2.6l-1 4.5 4.4-6.3h-2.7z',
  ]),
  'icon-ovra-plus': {
    box: '0 0 60 21',
    paths: [
      { d: roundedBox(0, 0, 60, 21, 4), color: '#e60014' },
      { d: `${lettering('ovra', 6, 15)}M47.5 11h8M51.5 7v8`, color: '#fff', line: 2.4, fixed: true },
    ],
  },
  'icon-prime-atomico': {
    box: '0 0 80 21',
    paths: [
      { d: roundedBox(0, 0, 80, 21, 4), color: '#ffd54a' },
      { d: 'M15 2.5l-7.5 9.3h4.7l-1.7 6.7 7.5-9.3h-4.7z', color: '#2b2d33', fixed: true },
      { d: lettering('dorer', 25, 16), color: '#2b2d33', line: 2.4, fixed: true },
    ],
  },
  'icon-prime-bw': dorerSeal('#666', '#fff'),
  'icon-prime-white': {
    box: '0 0 60 21',
    paths: [{ d: lettering('dorer', 7, 16), color: '#fff', line: 2.4 }],
  },
  'social-appstore': appStore,
  'social-appstore2': appStore,
  'social-facebook': icon(mdiFacebook),
  'social-gplay': storeBadge(90, 'M9.5 5v10l8-5z', 26),
  'social-gplus': icon(mdiGooglePlus),
  'social-pinterest': icon(mdiPinterest),
  'social-twitter': icon(mdiTwitter),
  'social-whatsapp': icon(mdiWhatsapp),
  'super-cashback-background': {
    box: '0 0 320 40',
    paths: [
      { d: roundedBox(0, 0, 320, 40, 6), color: '#e5007d' },
      { d: 'M0 34L26 0h22L18 40H6a6 6 0 0 1-6-6zM32 40L62 0h9L41 40z', color: '#ffffff2e', fixed: true },
      { d: 'M250 40a30 30 0 0 1 60 0zM232 0a12 12 0 0 0 24 0z', color: '#ffffff24', fixed: true },
    ],
  },
}
