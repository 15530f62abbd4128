import type { ReactElement } from 'react'
import type { ViewStyle } from 'react-native'
import { BrandCard } from '../../brand_views'
import { Fade } from '../../content_engine'

/** The space below a block of the home. */
export const spacing: ViewStyle = { marginBottom: 20 }

/** The usual frame of a block of the home, which fades in. */
export const faded = (block: ReactElement | null) => block && <Fade>{block}</Fade>

export const carded = (block: ReactElement | null) =>
  block && <BrandCard style={[card, spacing]}>{block}</BrandCard>

const card: ViewStyle = { marginHorizontal: 12, backgroundColor: 'white' }
