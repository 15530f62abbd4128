import type { ProductConfiguration } from '../config/productConfiguration'
import type { Breadcrumb } from '../product/categories'
import { isEnabled } from '../config/isEnabled'

type Settings = Pick<ProductConfiguration, 'feature' | 'qeaDepartaments' | 'qeaIgnoredDepartments'>

/**
 * Whether customers can ask about a product: only in the listed departments or, if none are listed, in all but the
 * ignored.
 */
export function hasQuestions(
  { feature, qeaDepartaments, qeaIgnoredDepartments }: Settings,
  breadcrumb: Breadcrumb = [],
  isInternational = false,
) {
  if (!isEnabled(feature.QEA) || (isInternational && !isEnabled(feature.QEAInternational))) return false
  const isIn = (departments: readonly string[]) => breadcrumb.some(({ id = '' }) => departments.includes(id))
  return qeaDepartaments.length ? isIn(qeaDepartaments) : !isIn(qeaIgnoredDepartments)
}
