import { createAction } from '@reduxjs/toolkit'
import { accountNavigation } from '../navigation'
import type { AccountScreenConfig } from '../session/AccountConfigs'
import { mergingReducer } from './mergingReducer'

type ConfigsState = { configs?: AccountScreenConfig; navigation?: typeof accountNavigation }

/** Keeps the settings and session that a screen was loaded with. */
export const getConfigs = createAction('CONFIGS/GET_CONFIGS', (configs: AccountScreenConfig) => ({
  payload: { configs: { ...configs }, navigation: { ...accountNavigation } },
}))

const initial: ConfigsState = {}
export const configsReducer = mergingReducer(initial, [getConfigs.type])
