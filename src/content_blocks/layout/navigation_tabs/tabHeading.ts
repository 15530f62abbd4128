import type { PublishedItem } from '../../../content_engine'
import type { TabProps } from '../../../design_kit'

type TabFields = Partial<
  Record<'tabText' | 'tabIcon' | 'tabImage' | 'tabImageActive' | 'tabImageBackground', string>
>

/** The heading of a published tab: a number on a picture, else text with an icon or pictures. */
export function tabHeading(tab: PublishedItem, index: number, tabsStyle: string): TabProps {
  const { tabText, tabIcon, tabImage, tabImageActive, tabImageBackground } = tab as TabFields
  if (tabsStyle === 'terciary') {
    return { heading: String(index + 1), backgroundImage: tabImageBackground, numbered: false }
  }
  return {
    heading: tabText,
    icon: tabIcon === 'Nenhum' ? undefined : tabIcon,
    image: tabImage,
    imageActive: tabImageActive,
  }
}
