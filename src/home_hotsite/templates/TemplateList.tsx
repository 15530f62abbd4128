import { Children, isValidElement, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { LongList } from '../../design_kit'

/** The parts of a template below one another, each a row of the page's list; an absent part makes no row. */
export function TemplateList({ children, style, templateSytle, onEndReached }: TemplateListProps) {
  return (
    <LongList
      style={style}
      data={Children.toArray(children)}
      keyExtractor={keyOf}
      getItemType={keyOf}
      renderItem={({ item }) => <View style={templateSytle}>{item}</View>}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.2}
    />
  )
}
type TemplateListProps = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** The look of every row. */
  templateSytle?: StyleProp<ViewStyle>
  onEndReached?: () => void
}

/** Parts keep a state of their own, so none takes another's place. */
const keyOf = (part: ReactNode) => (isValidElement(part) ? String(part.key) : String(part))
