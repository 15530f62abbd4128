/*
 * Splits the caller's iconInfo between the icon and the text of an InfoLine.
 */
import type { CardProps } from '../ProductCardProps'
import { Highlighted, InfoLine } from './InfoLine'

/** A line of the caller's own. */
export function IconInfoLine({ iconInfo }: Required<Pick<CardProps, 'iconInfo'>>) {
  // The svg fields are renamed for the icon; whatever remains goes to Highlighted, which reads
  // text and highlight.
  const { svgImage, svgTitle, svgWidth, svgHeight, ...words } = iconInfo
  return (
    <InfoLine
      icon={{ image: svgImage, title: svgTitle, width: svgWidth, height: svgHeight }}
      style={{ marginVertical: 3 }}
    >
      <Highlighted {...words} />
    </InfoLine>
  )
}
