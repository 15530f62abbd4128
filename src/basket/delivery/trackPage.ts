import { pageLoadRecord } from '../session/analytics/cartEvents'
import { dispatchMetricPageLoad } from '../session/analytics/dispatchers'
import { runningConfig } from '../session/queryCache'

/** Tells analytics that one of the delivery pages shows. */
export const trackPage = (page: 'Cep' | 'Carrossel' | 'ListaCompleta') =>
  void dispatchMetricPageLoad({
    ...pageLoadRecord(runningConfig().brand, `Checkout:EnderecoDeEntrega:AlterarEndereco:${page}`),
    tipoPagina: 'Checkout',
  })
