import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo'

const isOnline = ({ isConnected, isInternetReachable }: NetInfoState) =>
  isConnected === true && isInternetReachable !== false

/** Whether the device is online: now, and on every change. */
export const reachability = {
  current: async () => isOnline(await fetch()),
  onChange: (handler: (online: boolean) => void) => addEventListener((state) => handler(isOnline(state))),
}
