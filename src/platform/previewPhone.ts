import type { ShellModule, Subscription } from './shell'

/** What the phone drawn in a browser offers this folder's modules in place of native code. */
export type PreviewPhone = {
  modules: Record<string, ShellModule | undefined>
  storage: Record<string, string>
  listen: (event: string, handler: (payload: never) => void) => Subscription
  openLink: (address: string) => void
  /** Its ad view has loaded an ad. */
  adLoaded: (correlator: string | null) => void
  onBackKey: (handler: () => boolean) => Subscription
  clipboard: string
  /** Every text that was shared. */
  shared: string[]
}

declare global {
  interface Window {
    shell: PreviewPhone
  }
}
