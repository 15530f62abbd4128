import { screenWidth } from '../platform/screenSize'

/** The lines that a product's name may take: on a narrow phone one would end before it tells products apart. */
export const linesOfName = () => (screenWidth() < 350 ? 2 : 1)
