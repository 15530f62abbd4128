import { dispatchMetricPageLoad } from '../session/analytics/dispatchers'
import { runningConfig } from '../session/queryCache'

/** Tells analytics that a page for coupons shows. */
export const trackCouponPage = () =>
  void dispatchMetricPageLoad({
    '&&pageName': `${(runningConfig().brand ?? '').toUpperCase()}:Sacola:Cupom`,
    tipoPagina: 'Checkout',
    nomeFormulario: 'Form: Cupom',
  })
