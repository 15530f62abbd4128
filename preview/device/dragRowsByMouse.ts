/** A row that the mouse holds: where both were at first, and how wide its slides are if it rests on them alone. */
type Held = { row: HTMLElement; x: number; left: number; slide: number }

/** A mouse drags and throws a row of slides as a finger does. A browser by itself leaves rows to the wheel. */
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
  // The end of a drag presses nothing, and pictures stay where they are.
  addEventListener('click', (event) => isDragged && event.stopPropagation(), { capture: true })
  addEventListener('dragstart', (event) => event.preventDefault())
}

/** The row rolls on; one that rests on its slides goes one further at most. */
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
