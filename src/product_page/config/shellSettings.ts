import { overrideConfiguration } from './overrides'
import type { ProductConfiguration } from './productConfiguration'

/** What the shell may override in the page's configuration. Settings that it doesn't know are null or absent. */
export type ShellSettings = {
  readonly feature?: Readonly<Record<string, unknown>> | null
  readonly endpoints?: Readonly<Record<string, string>> | null
  readonly experiments?: Readonly<Record<string, object>> | null
  readonly gift?: ProductConfiguration['gift'] | null
  readonly qeaDepartaments?: readonly string[] | null
  readonly qeaIgnoredDepartments?: readonly string[] | null
  readonly appBuildNumber?: string | null
  readonly appVersion?: string | null
}

/** The configuration with the shell's settings merged in. */
export const withShellSettings = (
  configuration: ProductConfiguration,
  settings: ShellSettings = {},
): ProductConfiguration => ({
  ...configuration,
  feature: overrideConfiguration(configuration.feature, settings.feature),
  endpoints: overrideConfiguration(configuration.endpoints, settings.endpoints),
  experiments: overrideConfiguration(configuration.experiments, settings.experiments),
  gift: settings.gift ?? configuration.gift,
  qeaDepartaments: settings.qeaDepartaments ?? [],
  qeaIgnoredDepartments: settings.qeaIgnoredDepartments ?? [],
  appBuildNumber: settings.appBuildNumber || 'dev',
  appVersion: settings.appVersion || 'dev',
})
