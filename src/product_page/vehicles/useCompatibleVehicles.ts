import { isAutomotive } from '../product/categories'
import { useConfiguration } from '../store/pageHooks'
import { useBreadcrumb, useProduct } from '../store/productHooks'

/** The vehicles that a product of the automotive categories fits; undefined for other products. */
export function useCompatibleVehicles(productId: string) {
  const configuration = useConfiguration()
  const breadcrumb = useBreadcrumb(productId)
  const vehicles = useProduct(productId)?.bramlin
  return (isAutomotive(configuration, breadcrumb) && vehicles) || undefined
}
