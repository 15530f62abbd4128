import keys from './videoKeys.json'

/** The brand's key for the player of the outside video service: a setting of the build. */
export const getYoutubeAndroidApiKey = (brand: string) =>
  Object.hasOwn(keys, brand) ? keys[brand as keyof typeof keys] : undefined
