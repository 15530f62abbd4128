/*
 * Assembles drawings for seals and badges, many of them a filled ground with a white mark on top.
 * The outlines and words are computed once, when the module loads, and shared by the entries that
 * use them. Shapes are listed from back to front, since a later path is painted over an earlier
 * one. Entries without a `box` keep their coordinates within 0 to 24, and wider ones state their
 * own. `dorerSeal` is exported because the seal is also needed in other pairs of colours.
 */
import type { Drawing, Shape } from './Drawing'
import { lettering } from './lettering'

/**
 * A rounded rectangle from (0, 0), drawn clockwise from the end of its top left corner. The
 * straight sides are what two radii leave over: `pill(60, 21, 4)` has sides of 52 and 13. The
 * radius may be at most half the shorter side, as a negative rest would put two minus signs in a
 * row and spoil the path.
 */
const pill = (width: number, height: number, radius: number) =>
  `M${radius} 0h${width - 2 * radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}v${height - 2 * radius}a${radius} ${radius} 0 0 1-${radius} ${radius}h-${width - 2 * radius}a${radius} ${radius} 0 0 1-${radius}-${radius}v-${height - 2 * radius}a${radius} ${radius} 0 0 1 ${radius}-${radius}z`

/**
 * The word is 46 wide, so from 7 it ends at 53 and leaves 7 free on both sides of the seal's 60.
 */
const dorer = lettering('dorer', 7, 16)
/**
 * The word is 24 wide and ends at 27, which leaves 3 free on both sides of a box 30 wide.
 */
const ivu = lettering('ivu', 3, 18)
/**
 * Spans 1 to 23 across, so the stripe `M1 8h22v3H1z` laid on it runs exactly from edge to edge.
 */
const card = 'M3 4h18a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2z'
/**
 * The notch on the right is wider than the clasp, so a rim stays open between them even when both
 * have one colour.
 */
const wallet = 'M4 5h15a2 2 0 0 1 2 2v1h-6a4 4 0 0 0 0 8h6v1a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2z'
const clasp = 'M15 10h7v4h-7a2 2 0 0 1 0-4z'
const pink = '#e5007d'

/**
 * The spread comes first, so colour and `fixed` replace what the mark brings along, while its
 * path, `line` and `rule` are kept.
 */
const white = (shape: Shape): Shape => ({ ...shape, color: '#fff', fixed: true })
/** A mark laid on a filled ground. */
const onGround = (ground: string, color: string, mark: Shape, box?: string): Drawing => ({
  box,
  paths: [{ d: ground, color }, white(mark)],
})

/** The subscription's seal, "dorer" on a pill, in the colours of a brand. */
export const dorerSeal = (ground: string, ink: string): Drawing => ({
  box: '0 0 60 21',
  paths: [
    { d: pill(60, 21, 4), color: ground },
    { d: dorer, color: ink, line: 2.4, fixed: true },
  ],
})

/** Marks of the subscription, the wallet and other programmes. */
export const sealIcons: Record<string, Drawing> = {
  'icon-brand-card-default': onGround(card, '#666', { d: 'M1 8h22v3H1zM4 15h6v2H4z' }),
  'icon-heart-full-bf': onGround(
    'M12 21.4l-1.5-1.3C5.4 15.4 2 12.3 2 8.5 2 5.4 4.4 3 7.5 3c1.7 0 3.4.8 4.5 2.1C13.1 3.8 14.8 3 16.5 3 19.6 3 22 5.4 22 8.5c0 3.8-3.4 6.9-8.5 11.6z',
    '#e60014',
    { d: 'M13 6.5l-4 6h2.6l-1 4.5 4.4-6.3h-2.7z' },
  ),
  'icon-ivu': {
    paths: [
      { d: wallet, color: pink },
      { d: clasp, color: pink },
    ],
  },
  'icon-ivu-card': onGround(card, pink, { d: 'M4 9h5M4 15h9M17 13.5v3M15.5 15h3', line: 1.6 }),
  'icon-ivu-credit-card': onGround(card, pink, { d: 'M1 8h22v3H1zM4 15h6v2H4z' }),
  'icon-ivu-symbol': {
    paths: [
      { d: wallet, color: pink },
      { d: clasp, color: '#7a1fa2' },
    ],
  },
  'icon-ivu-symbol-white': {
    paths: [
      { d: wallet, color: '#fff' },
      { d: clasp, color: '#ffffffb0' },
    ],
  },
  'icon-ivu-text': { box: '0 0 30 24', paths: [{ d: ivu, color: pink, line: 3 }] },
  'icon-ivu-text-bw': { box: '0 0 30 24', paths: [{ d: ivu, color: '#333', line: 3 }] },
  'icon-multiplus': onGround('M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22z', '#1565c0', {
    d: 'M12 6.5v11M6.5 12h11M8.2 8.2l7.6 7.6M15.8 8.2l-7.6 7.6',
    line: 1.8,
  }),
  'icon-pix': {
    paths: [
      { d: 'M12 2l10 10-10 10L2 12zM6.5 12l5.5-5.5 5.5 5.5-5.5 5.5z', color: '#18a999', rule: 'evenodd' },
      { d: 'M12 9.7l2.3 2.3-2.3 2.3L9.7 12z', color: '#18a999' },
    ],
  },
  'icon-prime': dorerSeal('#2b2d33', '#ffd54a'),
  'icon-prime-atomico': dorerSeal('#ffd54a', '#2b2d33'),
  'icon-prime-white': { box: '0 0 60 21', paths: [{ d: dorer, color: '#fff', line: 2.4 }] },
  'social-appstore': onGround(
    pill(108, 32, 6),
    '#111',
    { d: 'M18 7v11M13 14l5 5 5-5M10 24h16M38 12h56M38 20h36', line: 2.6 },
    '0 0 108 32',
  ),
  'social-gplay': onGround(
    pill(108, 32, 6),
    '#111',
    { d: 'M12 7l14 9-14 9zM38 12h56M38 20h36', line: 2.6 },
    '0 0 108 32',
  ),
  'super-cashback-background': {
    box: '0 0 160 40',
    paths: [
      { d: 'M0 40L34 0h18L18 40zM30 40L64 0h6L36 40z', color: '#ffffff38' },
      { d: 'M96 30a16 16 0 1 0 0-.1zM140 12a9 9 0 1 0 0-.1z', color: '#ffffff24' },
    ],
  },
}
