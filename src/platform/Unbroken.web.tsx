import { Text, type TextStyle } from 'react-native'

/** In a browser the text keeps its ordinary spaces, so that it can be searched for. */
export const Unbroken = ({ children }: { children: string }) => <Text style={oneLine}>{children}</Text>

const oneLine = { whiteSpace: 'nowrap' } as TextStyle
