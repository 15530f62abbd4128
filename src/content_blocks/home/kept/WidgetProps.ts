import type { StyleProp, ViewStyle } from 'react-native'
import type { BlockConfigs } from '../../../content_engine'
import type { WidgetCopies } from './widgetCopies'

/** What the home hands each of its widgets. */
export type WidgetProps = {
  configs?: BlockConfigs
  style?: StyleProp<ViewStyle>
  delay?: number
  copies?: WidgetCopies
}
