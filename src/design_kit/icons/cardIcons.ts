/*
 * Draws each card from its name alone: the measured lettering sets the width, and the width sets
 * the height and the baseline. All shapes are `fixed`, so a fill asked for leaves a card as it is.
 */
import { roundedBox, type Drawing, type Drawings } from './Drawing'
import { lettering, letteringWidth } from './lettering'

/**
 * `x` counts from the card's left edge, not from the text, so stripes don't move along when a name
 * widens its card.
 */
type Stripe = [color: string, x: number, length: number]

/** A credit card with the name of its network, underlined in the network's colours. */
function card(name: string, ground: string, ink: string, ...stripes: Stripe[]): Drawing {
  const text = letteringWidth(name)
  // Leaves at least 7 on each side of the name. A text 40 wide keeps the least width of 60, so the
  // height is 39, the baseline 23.5 and the stripes lie at 30.
  const width = Math.max(60, text + 14)
  const height = width * 0.65
  const baseline = height / 2 + 4
  return {
    box: `0 0 ${width} ${height}`,
    paths: [
      { d: roundedBox(0, 0, width, height, 4), color: ground, fixed: true },
      { d: lettering(name, (width - text) / 2, baseline), color: ink, line: 2.8, fixed: true },
      ...stripes.map(([color, x, length]) => ({
        d: `M${x} ${baseline + 6.5}h${length}`,
        color,
        line: 2.4,
        fixed: true,
      })),
    ],
  }
}

/** The cards that customers pay with. */
export const cardIcons: Drawings = {
  'icon-card-amex': card('amex', '#3781cd', '#fff'),
  'icon-card-aura': card('aura', '#3869ff', '#fce800', ['#f41b00', 14, 32]),
  'icon-card-diners': card('diners', '#ccc', '#000', ['#3e60b8', 9, 30], ['#fff', 45, 8]),
  'icon-card-elo': card('elo', '#000', '#fff', ['#2091c3', 18, 4], ['#faec32', 28, 4], ['#d0352a', 38, 4]),
  'icon-card-hiper': card('hiper', '#b91714', '#fff'),
  'icon-card-master': card('master', '#2b2d33', '#fff', ['#eb6a1e', 18, 38]),
  'icon-card-visa': card('visa', '#1e2eb6', '#fff', ['#fb9905', 14, 32]),
}
