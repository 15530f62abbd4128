import { Fragment } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { pageRows, type PageContext, type PageEntry } from './pageRows'

/** Draws a list of published entries below one another, for places that have no list of their own. */
export function FlexTessik({ data, style, screenProps, ...context }: FlexTessikProps) {
  const configs = screenProps?.configs ?? context.configs
  return (
    <View style={style}>
      {pageRows(data, { ...context, configs }).map(({ key, element }) => (
        <Fragment key={key}>{element}</Fragment>
      ))}
    </View>
  )
}
type FlexTessikProps = PageContext & {
  data?: PageEntry[] | null
  screenProps?: { configs?: PageContext['configs'] }
  style?: StyleProp<ViewStyle>
}
