import type { TextStyle } from 'react-native'

/** What the catalogue's screens share in looks. */
export const pageColor = '#f1f1f1'
export const margin = 12
export const ink = '#333'
export const title: TextStyle = { fontSize: 16, fontWeight: 'bold', color: ink }
/** A word to press, such as "trocar". */
export const action: TextStyle = { fontSize: 14, fontWeight: 'bold', color: '#E60014' }
