import { textsOf, type BlockConfigs } from '../../content_engine'

/** The campaign that a widget's links belong to: a setting of the screen names it. */
export const campaignOf = (configs: BlockConfigs | undefined, setting: `home_${string}_crmkey`) => ({
  chave: textsOf(configs, setting)[setting],
})
