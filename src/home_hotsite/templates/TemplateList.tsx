import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { RowList } from '../../design_kit'

/** The parts of a template below one another. */
export const TemplateList = ({ templateSytle, ...list }: TemplateListProps) => (
  <RowList {...list} rowStyle={templateSytle} onEndReachedThreshold={0.2} />
)
type TemplateListProps = {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** The look of every row. */
  templateSytle?: StyleProp<ViewStyle>
  onEndReached?: () => void
}
