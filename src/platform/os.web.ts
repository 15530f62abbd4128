/** The preview plays an Android phone. */
export const osName: string = 'android'
