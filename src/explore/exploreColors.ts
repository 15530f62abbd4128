/** The feed's own colours, alike in every brand. */
export const exploreColors = {
  yellow: '#FFCA05',
  blue: '#0433FF',
  darkBlue: '#082BC5',
  ground: '#EBEEF0',
  green: '#00A826',
  unsaved: '#A0A0A0',
}
