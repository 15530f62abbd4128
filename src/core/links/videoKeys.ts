/** Each brand's key for the player of the outside video service. */
const keys = new Map([
  ['ovra', 'vp1-ovra-7c1f04e9a2b85d36f0c94e1b7a3d58'],
  ['teka', 'vp1-teka-e52a90c7b41d6f83a9e07b2c5d1f46'],
  ['pilo', 'vp1-pilo-09d6b3f8e7a24c51b8f3d60e9c2a75'],
])

export const getYoutubeAndroidApiKey = (brand: string) => keys.get(brand)
