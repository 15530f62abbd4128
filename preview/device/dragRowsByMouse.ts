/** A row that is being dragged: the positions at the start, and the width of its slides if it snaps to them. */
type Held = { row: HTMLElement; x: number; left: number; slide: number }

/** Lets the mouse drag and fling rows as a finger does. By itself a browser scrolls them only by the wheel. */
export function dragRowsByMouse() {
  let held: Held | undefined
  let isDragged = false
  let speed = 0

  addEventListener('mousedown', ({ target, clientX }) => {
    const row = rowAround(target as Element | null)
    held = row && { row, x: clientX, left: row.scrollLeft, slide: slideOf(row) }
    isDragged = false
  })
  addEventListener('mousemove', ({ clientX, movementX }) => {
    if (!held) return
    const { row, x, left } = held
    isDragged ||= Math.abs(clientX - x) > 8
    if (!isDragged) return
    speed = movementX
    row.classList.add('dragged')
    row.scrollLeft = left + x - clientX
  })
  addEventListener('mouseup', () => {
    if (held && isDragged) letGo(held, speed)
    held = undefined
  })
  // A drag doesn't end in a click, and the browser's own dragging of pictures is off.
  addEventListener('click', (event) => isDragged && event.stopPropagation(), { capture: true })
  addEventListener('dragstart', (event) => event.preventDefault())
}

/** The row scrolls on by its momentum. If it snaps to slides, it moves by one slide at most. */
function letGo({ row, left, slide }: Held, speed: number) {
  const dragged = row.scrollLeft - left
  const thrown = dragged - 10 * speed
  const slides = Math.max(-1, Math.min(1, Math.round(thrown / slide)))
  row.scrollBy({ left: (slide ? slides * slide : thrown) - dragged, behavior: 'smooth' })
  setTimeout(() => row.classList.remove('dragged'), 500)
}

/** The innermost row that scrolls sideways. */
function rowAround(element: Element | null | undefined): HTMLElement | undefined {
  if (!element) return undefined
  const scrolls =
    element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX)
  return scrolls && element instanceof HTMLElement ? element : rowAround(element.parentElement)
}

const slideOf = (row: HTMLElement) =>
  getComputedStyle(row).scrollSnapType === 'none'
    ? 0
    : (row.firstElementChild?.firstElementChild?.clientWidth ?? 0)
