import settings from './buildSettings.json'

/** The build's addresses and keys, with the brand's name in its place. */
export const settingsOf = (brandName: string) =>
  JSON.parse(JSON.stringify(settings).replaceAll('{{brand}}', brandName)) as typeof settings
