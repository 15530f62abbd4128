import type { DepartmentsProps } from './Department'
import { SuggestionList } from './SuggestionList'

/** The names of the first departments, one below the other. */
export const DepartmentList = ({ departments, onPress }: DepartmentsProps) => (
  <SuggestionList
    data={departments}
    maxPreviewItems={6}
    keyExtractor={({ _id }, index) => `${_id}-${index}`}
    onPress={onPress}
  />
)
