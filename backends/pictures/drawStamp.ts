/** The stamp of an offer that pays a share of its price back into the wallet. */
export const drawStamp = (percent: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="250" height="100" viewBox="0 0 250 100">
<rect x="2" y="2" width="246" height="96" rx="14" fill="#12a15c"/><g font-family="Roboto, Helvetica, Arial, sans-serif" fill="#fff">
<text x="18" y="66" font-size="46" font-weight="800">${percent}%</text><text x="128" y="46" font-size="22">de volta</text><text x="128" y="72" font-size="22">com o Ivu</text></g></svg>`
