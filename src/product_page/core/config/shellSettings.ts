/*
 * Lays the shell's settings over a configuration and returns a new object. Switches, addresses and
 * experiments go through `overrideConfiguration`; the lists and version fields are replaced
 * outright. Where the shell leaves one of these out, it becomes an empty list or 'dev', whatever
 * the configuration held.
 */
import { overrideConfiguration } from '../product/overrides'
import type { ProductConfiguration } from './productConfiguration'

/** What the shell may change of the page's configuration. */
export type ShellSettings = {
  readonly feature?: Readonly<Record<string, unknown>>
  readonly endpoints?: Readonly<Record<string, string>>
  readonly experiments?: Readonly<Record<string, object>>
  readonly qeaDepartaments?: readonly string[]
  readonly qeaIgnoredDepartments?: readonly string[]
  /**
   * An empty string is kept, since `??` falls back only on null or undefined.
   */
  readonly appBuildNumber?: string
  readonly appVersion?: string
}

/** The configuration with the shell's settings over it. */
export const withShellSettings = (
  configuration: ProductConfiguration,
  settings: ShellSettings = {},
): ProductConfiguration => ({
  ...configuration,
  feature: overrideConfiguration(configuration.feature, settings.feature),
  endpoints: overrideConfiguration(configuration.endpoints, settings.endpoints),
  experiments: overrideConfiguration(configuration.experiments, settings.experiments),
  qeaDepartaments: settings.qeaDepartaments ?? [],
  qeaIgnoredDepartments: settings.qeaIgnoredDepartments ?? [],
  appBuildNumber: settings.appBuildNumber ?? 'dev',
  appVersion: settings.appVersion ?? 'dev',
})
