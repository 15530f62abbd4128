import type { ScreenConfigs } from '../../core/config'

/** The tabs in their order: each with its label and the path of its page, as the screen's settings give them. */
export const financeTabs = (configs: ScreenConfigs) =>
  ['O Cartão', 'Vantagens', 'Ofertas'].map((title, index) => ({
    title: (configs[`finance_tab${index + 1}_title`] as string | undefined) || title,
    page: configs[`finance_tab${index + 1}_url`] as string | undefined,
  }))
