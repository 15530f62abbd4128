import { Children, isValidElement, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { LongList, type LongListProps } from './LongList'

/** The parts of a page below one another, each a row of a long list; an absent part makes no row. */
export const RowList = ({ children, rowStyle, ...list }: RowListProps) => (
  <LongList
    {...list}
    data={Children.toArray(children)}
    keyExtractor={keyOf}
    getItemType={keyOf}
    renderItem={({ item }) => <View style={rowStyle}>{item}</View>}
  />
)
type RowListProps = Pick<LongListProps<ReactNode>, 'style' | 'onEndReached' | 'onEndReachedThreshold'> & {
  children?: ReactNode
  rowStyle?: StyleProp<ViewStyle>
}

/** Also the item type: parts keep a state of their own, so no part's row is recycled for another. */
const keyOf = (part: ReactNode) => (isValidElement(part) ? String(part.key) : String(part))
