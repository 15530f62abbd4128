/**
 * Animations in a browser run in JavaScript, without the native driver.
 */
export const motion = { useNativeDriver: false }
