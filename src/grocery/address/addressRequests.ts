import { address as path } from '../../platform/address'
import { groceryAnalytics } from '../analytics'
import { ask, closeDialogs } from '../dialogs/ask'
import { appActions } from '../store/appSlice'
import { anything, createRequest } from '../store/createRequest'
import type { GroceryThunk } from '../store/GroceryState'
import type { PartnerAddress } from './PartnerAddress'
import { readAddress, readAddresses, readCurrent } from './readAddress'

/** Where the partner delivers to now. */
export const addressCurrent = createRequest('addressCurrent', {
  send: (_given: void, { api }) => api.get('addresses/current'),
  read: readCurrent,
  keep(address, _given, { dispatch }) {
    dispatch(appActions.setAddress(address))
    return {}
  },
  again: 'instead',
})

export const addressGetAll = createRequest('addressGetAll', {
  send: (_given: void, { api }) => api.get('addresses'),
  read: readAddresses,
  keep: (addresses) => ({ addresses }),
  again: 'instead',
  isBusy: false,
})

/** Loads the addresses again after a change. */
const reload = (): GroceryThunk => (dispatch) => {
  void dispatch(addressCurrent())
  void dispatch(addressGetAll())
}

export const addressAdd = createRequest('addressAdd', {
  send: (address: PartnerAddress, { api }) => api.post('addresses', address),
  read: readAddress,
  keep({ postal_code }, _given, { dispatch }) {
    groceryAnalytics.emit('insert_code_postal', { postal_code })
    dispatch(closeDialogs('ADDRESS'))
    dispatch(reload())
    return { formAddressIsOpen: false }
  },
})

export const addressEdit = createRequest('addressEdit', {
  send: (address: PartnerAddress, { api }) => api.put(path`addresses/${address.id}`, address),
  read: anything,
  keep(_answer, _given, { dispatch }) {
    dispatch(closeDialogs('ADDRESS'))
    dispatch(reload())
    return { formAddressIsOpen: false }
  },
})

const requestDelete = createRequest('addressDelete', {
  send: (id: PartnerAddress['id'], { api }) => api.delete(path`addresses/${id}`),
  read: anything,
  keep(_answer, _given, { dispatch }) {
    dispatch(reload())
    return {}
  },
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
export const addressSelect = createRequest('addressSelect', {
  send: (address: PartnerAddress, { api }) => api.post(path`addresses/${address.id}`),
  read: anything,
  keep(_answer, address, { dispatch }) {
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
})

const addressUpdateByPostalCodeLogged = createRequest('addressUpdateByPostalCodeLogged', {
  send: (postal_code: string, { api }) => api.put('addresses/postal-code', { postal_code }),
  read: readCurrent,
  keep(address, _given, { dispatch }) {
    dispatch(appActions.setAddress(address))
    return {}
  },
})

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
