import { openLink } from '../../platform/links'
import { ask } from '../dialogs/ask'
import type { Market } from '../markets/marketRecords'
import storeImg from '../pictures/store.png'
import { useGroceryDispatch } from '../store/GroceryState'

/** Leads out of the grocery to one of the chain's own stores, once the customer has agreed. */
export function useStoreRedirect() {
  const dispatch = useGroceryDispatch()
  return async ({ redirectDeepLink }: Market) => {
    const agrees = await dispatch(
      ask('STORE', {
        storeImg,
        title: 'Vamos te direcionar para as Lojas Ovrana!',
        description:
          'A partir daqui, você pode conferir as ofertas de conveniência das Lojas Ovrana em uma área fora do Supermercado Fennu, ok?',
        okButton: 'ok, ver lojas ovrana',
        cancelButton: 'não, quero continuar aqui',
      }),
    )
    if (!agrees || !redirectDeepLink) return
    await openLink('ovra://dismiss')
    // The shell closes the grocery before it opens the store.
    await new Promise((resolve) => setTimeout(resolve, 50))
    await openLink(redirectDeepLink)
  }
}
