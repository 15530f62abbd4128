import { callShell } from './callShell'

/** The session and the device as the shell knows them. */
export const AppContext = {
  setExternalParameters: (params: Record<string, unknown>, flag: boolean) =>
    callShell('ShellEventManager', 'setExternalParameters', params, flag),
  getBazaarvoiceFingerprint: () => callShell('ShellEventManager', 'getBazaarvoiceFingerprint'),
  getToken: (force = false) => callShell('ShellEventManager', 'getToken', force),
  getUserInfo: () => callShell('ShellEventManager', 'getUser'),
  getCustomerId: () => callShell('ShellEventManager', 'getCustomerId'),
  getUserId: () => callShell('ShellEventManager', 'getUserId'),
  getSessionId: () => callShell('ShellEventManager', 'getSessionId'),
  getCredentials: () => callShell('ShellEventManager', 'getCredentials'),
  getQarvContext: () => callShell('ShellEventManager', 'getQarvContext'),
  getAdobeSegments: () => callShell('ShellEventManager', 'getAdobeSegments'),
  getUniqueDeviceIdentifier: () => callShell('ShellEventManager', 'getUniqueDeviceIdentifier'),
  refreshNotificationBadge: () => callShell('ShellEventManager', 'refreshNotificationBadge'),
}
