import { requireNativeComponent, StyleSheet, UIManager, type ViewProps } from 'react-native'

/** What the shell's ad view asks the ad manager for. Ads that belong together carry one correlator. */
export type AdOption = { unitId: string; templateId: string; correlator: string | null }

const name = 'GoogleAds'
const NativeAd = requireNativeComponent<ViewProps & { adsOption: AdOption }>(name)

/** An ad of the outside ad manager, as the shell draws it in the room given; nothing where a shell lacks such ads. */
export const AdView = ({ adsOption }: { adsOption: AdOption }) =>
  UIManager.hasViewManagerConfig(name) ? (
    <NativeAd adsOption={adsOption} style={StyleSheet.absoluteFill} />
  ) : null
