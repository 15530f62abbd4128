import { hostOf } from '../hostOf'

/** Servers in place of the build's own, as the preview has them: of ovra's pictures, and of the logos of brand and sellers. */
export const imageServers = { ovra: '', logos: '' }

/** A picture of ovra's app that it doesn't bring along. */
export const ovraPicture = (path: string) => (imageServers.ovra || hostOf('images', 'ovra')) + path
