import { useOpener } from '../../core/links'
import { AutomotiveGarage } from '../../vertical_widgets'
import { useConfiguration, useCookie, useFeature } from '../store/pageHooks'
import { useBreadcrumb, useProduct } from '../store/productHooks'
import { isAutomotive } from '../product/categories'
import { judgeVehicle, measureOf } from './judgeVehicle'

/** Tells whether the customer's vehicle fits the product. */
export function AutomotiveSection({ productId }: { productId: string }) {
  const configuration = useConfiguration()
  const breadcrumb = useBreadcrumb(productId)
  const product = useProduct(productId)
  const isOn = useFeature('miniGarage')
  const openOnce = useOpener()
  const id = useCookie('customer.id')
  const token = useCookie('customer.api.token')
  if (!isOn || product?.vertical?.minigarage !== 'eligible') return null

  const isTyre = isAutomotive(configuration, breadcrumb, 'combo')
  const open = (path: string) => openOnce({ deeplink: `${configuration.brandNick}://navigation${path}` })
  return (
    <AutomotiveGarage
      contextName="product"
      credentials={{ id, token }}
      showMeasurement={Boolean(measureOf(product))}
      onPressSeeCompatibility={(vehicle) => judgeVehicle(product, isTyre, vehicle)}
      // The garage page belongs to the first brand, whichever brand is running.
      onPressBackToGarage={() => openOnce({ deeplink: 'ovra://navigation/garagem' })}
      onPressRedirectToTire={() => open('/categoria/automotivo/pneus?comboType=tire')}
      redirect={open}
    />
  )
}
