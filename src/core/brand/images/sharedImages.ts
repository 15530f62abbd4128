import arrowBold from './shared/arrowBold.png'
import noMessage from './shared/noMessage.png'

/** The pictures that every brand has. */
export const sharedImages = {
  arrowBold: () => arrowBold,
  noMessage: () => noMessage,
}
