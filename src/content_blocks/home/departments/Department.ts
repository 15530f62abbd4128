import { textsOf, type PublishedItem } from '../../../content_engine'
import { addQueryParam, extraParams, type Open } from '../../../core/links'

/** A department as editors publish it. */
export type Department = PublishedItem

export type DepartmentsProps = {
  departments: Department[]
  /** Those that editors chose for all of them. */
  backgroundColor: string
  textColor: string
  onPress: (department: Department) => void
}

/** Opens a department's page under its name. */
export function openDepartment(open: Open, department: Department) {
  const { link, name } = textsOf(department)
  const deeplink = addQueryParam(link, 'title', name) || link
  open(deeplink ? { deeplink } : undefined, extraParams(department))
}
