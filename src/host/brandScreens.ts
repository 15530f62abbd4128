import type { BrandPlugin } from '../core/brand'
import type { ScreenConfigs } from '../core/config'
import { logFailure } from '../core/failures'

let screens: BrandPlugin[] = []

export function setBrandScreens(modules: BrandPlugin[]) {
  screens = modules
}

/** Loads the brand's own screen that the settings name. */
export function brandScreen(configs: ScreenConfigs) {
  const screen = screens.find(({ name }) => name === configs.module_name)
  if (!screen) {
    throw new Error(
      `Módulo de marca não registrado: ${configs.module_name} | configs: ${withoutSecrets(configs)}`,
    )
  }
  try {
    return screen.moduleCall()
  } catch (cause) {
    logFailure(screen.name, cause)
    throw new Error(loadingFailed(screen.name), { cause })
  }
}

const loadingFailed = (name: string) =>
  `Ei, aconteceu um erro ao fazer require do módulo ${name}.\n\n` +
  'A mensagem não pôde ser capturada e o stack trace abaixo não vai te ajudar, ' +
  'mas você pode ver o que aconteceu no log :-)'

const secret = /user|customer|token|key|secret|password|document|cpf|mail|cep|address/i

/** The settings as JSON for an error, which reaches the crash reports. */
const withoutSecrets = (configs: ScreenConfigs) =>
  JSON.stringify(configs, (name, value: unknown) => (secret.test(name) && value ? '***' : value))
