const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

const cases: Record<string, (text: string) => string> = {
  lowercase: (text) => text.toLowerCase(),
  uppercase: (text) => text.toUpperCase(),
  capitalize,
  /** "SELECTED_FREIGHT" gives "selectedFreight". */
  camelize(text) {
    const [first = '', ...rest] = text.split('_')
    return first.toLowerCase() + rest.map(capitalize).join('')
  },
}

/** The text in another case; unchanged if the case is unknown. */
export const changeCase = (mode: string, text: string) =>
  Object.hasOwn(cases, mode) ? cases[mode]!(text) : text
