/** Each word with a capital; one that begins with an accented letter stays small. */
export const capitalize = (text = '') =>
  text.toLowerCase().replace(/(?:^|[ \n\r\t.,'"+!?-])\w/g, (start) => start.toUpperCase())
