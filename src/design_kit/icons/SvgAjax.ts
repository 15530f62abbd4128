import { logFailure } from '../../core/failures'
import { addIconSprite } from '../../platform/iconSprite'

/** Starts to load a file of icons into the page. */
export function SvgAjax(address: string, className?: string) {
  addIconSprite(address, className).catch((failure: unknown) => logFailure('Cannot load SVG.', failure))
}
