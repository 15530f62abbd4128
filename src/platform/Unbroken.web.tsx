import { Text, type TextStyle } from 'react-native'

/** In a browser the words keep their blanks, by which they are found. */
export const Unbroken = ({ children }: { children: string }) => <Text style={oneLine}>{children}</Text>

const oneLine = { whiteSpace: 'nowrap' } as TextStyle
