import { View } from 'react-native'

/** Keeps the place of a block that is still loading, about as high as it will be, so that what stands below stays there. */
export const Room = ({ height }: { height: number }) => <View style={{ height }} />
