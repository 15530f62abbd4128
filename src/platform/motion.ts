/** Settings that all animations share: on a phone they run on the native thread. */
export const motion = { useNativeDriver: true }
