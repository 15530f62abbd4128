import type { PublishedItem, PublishedPage } from '../../../content_engine'
import { readList, type ListSetting } from '../../../core/config'
import { pressPublished } from '../press/pressPublished'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'

/** What the page hands to its blocks. */
export function useBlockPage(): Omit<PublishedPage, 'publication'> {
  const page = useHotsitePage()
  const theme = usePageTheme()
  const state = useHotsiteState(({ sellerId, preferredPaymentOption, type, slugResult }) => ({
    sellerId: sellerId ?? undefined,
    preferredPaymentOption: preferredPaymentOption ?? undefined,
    hotsiteType: type,
    department: slugResult?.name ?? '',
  }))
  return {
    ...state,
    place: 'page',
    screenName: 'hotsite',
    configs: page.props.screenProps.configs,
    theme,
    press: (item: PublishedItem) => pressPublished(page, item),
  }
}

/** "black" on the campaign pages that the settings name. */
export function usePageTheme() {
  const { configs } = useHotsitePage().props.screenProps
  const dark = readList(configs.black_friday_hotsite as ListSetting)
  return useHotsiteState(({ slugResult }) =>
    dark.includes(slugResult?.seo?.canonical || '-') ? 'black' : undefined,
  )
}
