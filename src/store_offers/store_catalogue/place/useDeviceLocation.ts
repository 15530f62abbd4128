import { CepService } from '../../../core/api'
import { useLoad } from '../../../core/loading'
import { currentPosition } from '../../../platform/position'
import type { SourceLocation } from '../state/records'
import { cepResultToString } from './locations'

/** Where the device is, once it and the customer have told; none without an address there. */
export function useDeviceLocation(featurePath: string) {
  const { state } = useLoad(featurePath, async (): Promise<SourceLocation | undefined> => {
    const { latitude, longitude } = (await currentPosition()).coords
    const address = await new CepService(featurePath).getAddressFromLatLong(latitude, longitude)
    if (!address) return undefined
    return { type: 'GPS', latitude, longitude, text: cepResultToString(address), cep: address.number }
  })
  return state.status === 'ready' ? state.data : undefined
}
