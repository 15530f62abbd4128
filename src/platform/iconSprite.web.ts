/**
 * Fetches a file of icons, checks its whole tree and puts it into the page in a hidden holder,
 * where its symbols can be referred to. One element whose name isn't in this set makes the whole
 * file fail.
 */
const drawings = new Set(
  'svg defs symbol g path circle ellipse rect line polyline polygon use title desc'.split(' '),
)

export async function addIconSprite(address: string, className = '') {
  const answer = await fetch(address)
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
  // Broken markup doesn't throw here: the parser gives an error element, which the next check
  // refuses.
  const page = new DOMParser().parseFromString(await answer.text(), 'image/svg+xml')
  if (!isDrawing(page.documentElement)) throw new Error('não é um desenho')
  const holder = document.createElement('div')
  holder.style.display = 'none'
  holder.className = className
  holder.append(page.documentElement)
  document.body.prepend(holder)
}

/** Whether an element and all in it can only be looked at: no script, no handler, nothing from elsewhere. */
function isDrawing(element: Element): boolean {
  // The href rule also covers xlink:href: '#seta' passes, 'icons.svg#seta' doesn't.
  return (
    element.namespaceURI === 'http://www.w3.org/2000/svg' &&
    drawings.has(element.localName) &&
    [...element.attributes].every(
      ({ name, value }) => !name.startsWith('on') && (!name.endsWith('href') || value.startsWith('#')),
    ) &&
    [...element.children].every(isDrawing)
  )
}
