import { screenWidth, type BlockConfigs, type PublishedItem } from '../../../content_engine'
import type { ComponentData } from '../../../core/api'
import { readList, type ListSetting } from '../../../core/config'
import type { HotsiteEntry } from '../../../listing'
import { openProductOfPage, pressPublished } from '../press/pressPublished'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePage'

/** A published block: its component, and the entry of the page that it stands in. */
export type Block = { entry: HotsiteEntry; component: ComponentData }

/** What a page hands to its blocks. */
export function useBlockPage() {
  const page = useHotsitePage()
  const { screenProps } = page.props
  const theme = usePageTheme()
  const state = useHotsiteState(({ sellerId, preferredPaymentOption, type, slugResult }) => ({
    sellerId: sellerId ?? undefined,
    preferredPaymentOption: preferredPaymentOption ?? undefined,
    hotsiteType: type,
    department: slugResult?.name ?? '',
  }))
  return {
    ...state,
    screenProps,
    configs: screenProps.configs as BlockConfigs,
    theme,
    productImageSize: screenWidth() / 2.5 - 30,
    press: (item: PublishedItem) => pressPublished(page, item),
    openProduct: (productId: string, parameters?: string[]) => openProductOfPage(page, productId, parameters),
  }
}
export type BlockPage = ReturnType<typeof useBlockPage>

/** "black" on the campaign pages that the settings name. */
export function usePageTheme() {
  const { configs } = useHotsitePage().props.screenProps
  const dark = readList(configs.black_friday_hotsite as ListSetting)
  return useHotsiteState(({ slugResult }) =>
    dark.includes(slugResult?.seo?.canonical || '-') ? 'black' : undefined,
  )
}
