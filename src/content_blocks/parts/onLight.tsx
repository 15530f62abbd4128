import type { ReactElement } from 'react'
import { View } from 'react-native'
import type { PublishedPage } from '../../content_engine'

/** Blocks that write dark texts on the page's ground bring a light one to a dark page. */
export const onLight = ({ theme }: PublishedPage, block: ReactElement) =>
  theme ? <View style={{ backgroundColor: 'white' }}>{block}</View> : block
