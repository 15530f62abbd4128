import { textsOf, type PublishedItem } from '../../../content_engine'
import type { TabProps } from '../../../design_kit'

/** The heading of a published tab: a number on a picture, else text with an icon or pictures. */
export function tabHeading(tab: PublishedItem, index: number, tabsStyle: string): TabProps {
  if (tabsStyle === 'terciary') {
    const { tabImageBackground } = textsOf(tab)
    return { heading: String(index + 1), backgroundImage: tabImageBackground, numbered: false }
  }
  const { tabText, tabIcon, tabImage, tabImageActive } = textsOf(tab)
  return {
    heading: tabText,
    icon: tabIcon === 'Nenhum' ? undefined : tabIcon,
    image: tabImage,
    imageActive: tabImageActive,
  }
}
