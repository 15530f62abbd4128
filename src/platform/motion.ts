/** Settings that every animation shares: on a phone they run outside the script thread. */
export const motion = { useNativeDriver: true }
