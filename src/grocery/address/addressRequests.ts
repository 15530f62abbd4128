import { address as path } from '../../platform/address'
import { groceryAnalytics } from '../analytics'
import { listOf } from '../api/listOf'
import { recordOf } from '../api/recordOf'
import { ask, closeDialogs } from '../dialogs/ask'
import { appActions } from '../store/appSlice'
import { createRequest } from '../store/createRequest'
import type { GroceryThunk } from '../store/GroceryState'
import type { PartnerAddress } from './PartnerAddress'

/** Where the partner delivers to now. */
export const addressCurrent = createRequest(
  'addressCurrent',
  async (_given: void, { api, dispatch }) => {
    const answer = await api.get<PartnerAddress | ''>('addresses/current')
    dispatch(appActions.setAddress(recordOf(answer, 'addresses/current')))
    return {}
  },
  { again: 'instead' },
)

export const addressGetAll = createRequest(
  'addressGetAll',
  async (_given: void, { api }) => ({
    addresses: listOf(await api.get<PartnerAddress[]>('addresses'), 'addresses'),
  }),
  { again: 'instead', isBusy: false },
)

/** What follows each change of the addresses. */
const reload = (): GroceryThunk => (dispatch) => {
  void dispatch(addressCurrent())
  void dispatch(addressGetAll())
}

export const addressAdd = createRequest('addressAdd', async (address: PartnerAddress, { api, dispatch }) => {
  const { data } = await api.post<PartnerAddress>('addresses', address)
  groceryAnalytics.emit('insert_code_postal', { postal_code: data.postal_code })
  dispatch(closeDialogs('ADDRESS'))
  dispatch(reload())
  return { formAddressIsOpen: false }
})

export const addressEdit = createRequest(
  'addressEdit',
  async (address: PartnerAddress, { api, dispatch }) => {
    await api.put(path`addresses/${address.id}`, address)
    dispatch(closeDialogs('ADDRESS'))
    dispatch(reload())
    return { formAddressIsOpen: false }
  },
)

const requestDelete = createRequest('addressDelete', async (id: PartnerAddress['id'], { api, dispatch }) => {
  await api.delete(path`addresses/${id}`)
  dispatch(reload())
  return {}
})

/** Takes an address away, once the customer has agreed. */
export const addressDelete =
  (id: PartnerAddress['id']): GroceryThunk<Promise<void>> =>
  async (dispatch) => {
    const agrees = await dispatch(
      ask('SWAL', {
        title: 'Remover Endereço',
        text: 'Tem certeza que deseja remover este endereço?',
        okButtonText: 'Remover',
        cancelButtonText: 'Voltar',
        showCancelButton: true,
        iconSize: 110,
      }),
    )
    if (agrees) await dispatch(requestDelete(id))
  }

/** Has the partner deliver to another of the customer's addresses. */
export const addressSelect = createRequest(
  'addressSelect',
  async (address: PartnerAddress, { api, dispatch }) => {
    await api.post(path`addresses/${address.id}`)
    groceryAnalytics.emit('update_address', {
      city: address.city_name,
      state: address.state_id,
      street: address.street_name,
      postalCode: address.postal_code,
      neighborhood: address.zone,
      aditionalInfo: address.additional_info,
    })
    dispatch(closeDialogs('ADDRESS'))
    dispatch(appActions.setAddress(address))
    void dispatch(addressCurrent())
    return {}
  },
)

const addressUpdateByPostalCodeLogged = createRequest(
  'addressUpdateByPostalCodeLogged',
  async (postal_code: string, { api, dispatch }) => {
    const answer = await api.put<PartnerAddress | ''>('addresses/postal-code', { postal_code })
    dispatch(appActions.setAddress(recordOf(answer, 'addresses/postal-code')))
    return {}
  },
)

/** Delivers to a postal code: the partner keeps it for a customer whom it knows, else the grocery does. */
export const addressUpdateByPostalCode =
  (postalCode: string, onUpdate?: () => void): GroceryThunk<Promise<void>> =>
  async (dispatch, getState) => {
    groceryAnalytics.emit('insert_code_postal', { postal_code: postalCode })
    if (!getState().app.user.id) dispatch(appActions.setUnloggedPostalCode(postalCode))
    else if (!(await dispatch(addressUpdateByPostalCodeLogged(postalCode)))) return
    if (onUpdate) onUpdate()
    else await dispatch(ask('GENERIC', { title: 'Sucesso', description: 'Seu endereço foi alterado!' }))
  }

/** Asks where to deliver: an address of a customer, a postal code of a visitor. */
export const openAddressModal = (): GroceryThunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch(ask(getState().app.apiToken ? 'ADDRESS' : 'POSTAL_CODE', {}))
