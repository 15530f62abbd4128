import { writeDate } from '../../src/core/formats'

/** When a sample offer ends: soon, whenever the gallery is opened. */
export const tomorrowNight = () => writeDate(new Date(Date.now() + 29.2 * 3600000), 'DD/MM/YYYY HH:mm:ss')
