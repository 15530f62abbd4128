import { AppRegistry } from 'react-native'
import type { BrandKey } from '../../src/core/brand'
import type { ScreenProperties } from '../../src/core/config'
import type { Appearance } from '../../src/core/shell'
import type { ScreenStack } from '../shell'
import type { PlaceOutside } from '../shell/placeOutside'
import { screens } from '../shell/screens'
import { checkoutPage } from './checkoutPage'

type Shown = {
  element: HTMLElement
  appearance: Appearance
  root: { unmount: () => void }
  /** The dialogs that were hidden because another screen covers this one. */
  covered: HTMLElement[]
}

const barColours: Record<BrandKey, string> = {
  ovra: '#e60014',
  teka: '#0433ff',
  pilo: '#ff6914',
  vrun: '#4d1d78',
}

/** Shows registered screens one over the other, each under a title bar where it needs one, as the app does. */
export function screenStack(
  container: HTMLElement,
  brand: BrandKey,
  { onBack, onAppear }: { onBack: () => void; onAppear: (screen: Appearance) => void },
): ScreenStack {
  const shown: Shown[] = []
  let appearing: ReturnType<typeof setTimeout> | undefined
  /** Reports the screen in front after its transition. A screen that is covered before that is never reported. */
  const appear = () => {
    clearTimeout(appearing)
    appearing = setTimeout(() => {
      const front = shown.at(-1)
      onAppear(front?.appearance ?? {})
      for (const { element } of shown) {
        element.removeAttribute('data-arriving')
        element.toggleAttribute('data-appeared', element === front?.element)
      }
    }, 300)
  }

  /** The last screen can't be closed. But another one that opens right after the attempt replaces it. */
  let makesWay = false

  const remove = ({ root, element }: Shown) => {
    root.unmount()
    element.remove()
  }
  const close = () => {
    if (shown.length < 2) {
      makesWay = true
      setTimeout(() => (makesWay = false), 300)
      return
    }
    remove(shown.pop()!)
    const front = shown.at(-1)
    if (front) front.element.inert = false
    for (const dialog of front?.covered ?? []) dialog.hidden = false
    appear()
  }
  const setTitle = (title: string) => {
    const element = shown.at(-1)?.element
    if (!element) return
    const bar =
      element.querySelector('.bar') ??
      element.insertBefore(titleBar(barColours[brand], onBack), element.firstChild)
    bar.lastElementChild!.textContent = title
  }
  const add = (appearance: Appearance) => {
    const element = document.createElement('section')
    element.className = 'screen'
    element.toggleAttribute('data-arriving')
    const content = document.createElement('div')
    content.className = 'content'
    content.dataset.screen = appearance.module_name
    element.append(content)
    container.append(element)
    if (makesWay) shown.splice(0).forEach(remove)
    const below = shown.at(-1)
    if (below) {
      below.covered = coverDialogs(container)
      // Keeps the focus and screen readers on the screen in front.
      below.element.inert = true
    }
    const entry: Shown = { element, appearance, root: { unmount: () => undefined }, covered: [] }
    shown.push(entry)
    return { content, entry }
  }
  const showCheckout: ScreenStack['showCheckout'] = (cookies, order) => {
    const { content } = add({ module_name: 'Checkout' })
    setTitle('Pagamento')
    content.append(checkoutPage(cookies, { onBack, onOrder: order }))
    appear()
  }
  const show = (screen: string, properties: object) => {
    const given = properties as ScreenProperties
    const { screen_id } = given.configs
    const { content, entry } = add({ module_name: screen, screen_id })
    const title = screens[screen]?.title
    if (title) setTitle(typeof title === 'function' ? title(given) : title)
    entry.root = AppRegistry.runApplication(screen, {
      rootTag: content as never,
      initialProps: properties,
    }) as never
    appear()
  }
  const showPlace = ({ title, text, address }: PlaceOutside, page?: string) => {
    const { content } = add({ module_name: 'Outside' })
    setTitle(title)
    content.append(page ? sitePage(title, page) : outsidePage(text, address))
    appear()
  }
  return {
    show,
    close,
    setTitle,
    showCheckout,
    showPlace,
    askPostalCode: () => prompt('CEP', '50030230'),
    opensCart: (mayStay) => !mayStay || confirm('O produto está na sua cesta. Quer ir para lá?'),
  }
}

function outsidePage(text: string, address: string) {
  const page = document.createElement('main')
  page.className = 'outside'
  const target = document.createElement('strong')
  target.textContent = address
  page.append(text, target)
  return page
}

function sitePage(title: string, address: string) {
  const page = document.createElement('iframe')
  page.className = 'site'
  page.title = title
  page.src = address
  return page
}

/** A browser shows dialogs over all screens. On a phone they belong to their screen, so they are hidden with it. */
function coverDialogs(container: HTMLElement) {
  const siblings = container.parentElement!.querySelectorAll<HTMLElement>(':scope > div:not([hidden])')
  const dialogs = [...siblings].filter((element) => element !== container)
  for (const dialog of dialogs) dialog.hidden = true
  return dialogs
}

function titleBar(colour: string, onBack: () => void) {
  const bar = document.createElement('header')
  bar.className = 'bar'
  bar.style.background = colour
  const back = document.createElement('button')
  back.ariaLabel = 'Voltar'
  back.innerHTML =
    '<svg width="24" height="24" viewBox="0 0 24 24" fill="currentColor"><path d="M20 11H7.8l5.6-5.6L12 4l-8 8 8 8 1.4-1.4L7.8 13H20z"/></svg>'
  // A double press must not close the screen below as well.
  back.onclick = () => back.isConnected && onBack()
  bar.append(back, document.createElement('span'))
  return bar
}
