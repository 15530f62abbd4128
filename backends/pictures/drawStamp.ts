/** The stamp of an offer that pays a share of its price back into the wallet. */
export const drawStamp = (percent: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="250" height="100" viewBox="0 0 250 100">
<rect x="2" y="2" width="246" height="96" rx="14" fill="#12a15c"/><g font-family="Roboto, Helvetica, Arial, sans-serif" fill="#fff">
<text x="18" y="66" font-size="46" font-weight="800">${percent}%</text><text x="128" y="46" font-size="22">de volta</text><text x="128" y="72" font-size="22">com o Ivu</text></g></svg>`

/** The stamp of the offers that take part in the shop's birthday. */
export const drawEventStamp = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100" viewBox="0 0 100 100">
<circle cx="50" cy="50" r="48" fill="#ffd400"/><g font-family="Roboto, Helvetica, Arial, sans-serif" font-weight="800" fill="#333" text-anchor="middle"><text x="50" y="47" font-size="22">aniver</text><text x="50" y="69" font-size="22">sário</text></g></svg>`
