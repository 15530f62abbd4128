/*
 * Holds the page's configuration, which starts as the current brand's and passes through
 * `withShellSettings` on each `loadConfiguration`.
 */
import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { BrandManager } from '../../core/brand'
import { productConfigurationOf } from '../config/productConfiguration'
import { withShellSettings, type ShellSettings } from '../config/shellSettings'

export const loadConfiguration = createAction('LOAD_CONFIGURATION', (settings: ShellSettings = {}) => ({
  payload: settings,
}))

/**
 * The default is evaluated when the reducer runs without a state, not on import, so the brand must
 * be known by then.
 */
export const configuration = (state = productConfigurationOf(BrandManager.brand), action: UnknownAction) =>
  loadConfiguration.match(action) ? withShellSettings(state, action.payload) : state
