/** Where the apps fetch the pictures that they don't bring along. */
export const imageServers = {
  ovra: 'https://images.ovrana.example',
}
