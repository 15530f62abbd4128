/*
 * Hands the press handler and the children on to LinkArea, and puts the caller's style after the
 * white raised card style, so that the caller's values win.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { raised } from '../../platform/raised'
import { LinkArea } from '../parts/LinkArea'

/** A white card that stands out from the page. */
export const ElevatedCard = ({ style, ...area }: ElevatedCardProps) => (
  <LinkArea {...area} style={[card, style]} />
)
type ElevatedCardProps = { onPress?: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode }

const card: ViewStyle = { flexGrow: 1, backgroundColor: 'white', borderRadius: 4, ...raised(2) }
