/** Where the apps fetch the pictures that they don't bring along. */
export const imageServers = {
  ovra: 'https://images.ovrana.example',
  /** Where the logos of the brand and its sellers are, when not on the server that the build names. */
  logos: '',
}
