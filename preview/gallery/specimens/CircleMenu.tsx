/*
 * Shows the circle menu with three items behind a share button, in its default and simple
 * variants.
 */
import { CircleMenu } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const items = [
  { svgID: 'icon-heart', svgTitle: 'Guardar', label: 'save' },
  { svgID: 'icon-download', svgTitle: 'Baixar', label: 'download' },
  { svgID: 'icon-like', svgTitle: 'Curtir', label: 'like' },
]
/**
 * The margins leave free space above, below and to the left of the button.
 */
const place = { marginTop: 60, marginLeft: 80, marginBottom: 40 }

export const specimens: Specimens = {
  default: <CircleMenu items={items} buttonID="icon-share" style={place} />,
  simple: <CircleMenu items={items} buttonID="icon-share" variant="simple" style={place} />,
}
