/** The kind of device that requests name; only the web edition reads it from its cookie. */
export const getDeviceType = (_cookie?: string) => 'app'
