import type { ReactElement } from 'react'
import { View } from 'react-native'
import type { PublishedPage } from '../../content_engine'

/** Some blocks write dark text without a background of their own: on a dark page they get a white one. */
export const onLight = ({ theme }: PublishedPage, block: ReactElement) =>
  theme ? <View style={{ backgroundColor: 'white' }}>{block}</View> : block
