import { Iframe } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'a page of a given height': <Iframe src={`${location.origin}/pictures/tv/30343b.svg`} height={160} />,
}
