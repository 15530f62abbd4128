/** The preview's phone has no settings; it notes that they were asked for. */
export const openAppSettings = async () => window.shell.openLink('app-settings:')
