import { expect, test as base, type Locator, type Page } from '@playwright/test'
import { everyone, visitorsList, type PersonKey } from '../../backends/people'
import type { AskedRequest, Fault } from '../../backends/world'
import type { SimulatedShell } from '../../preview/shell'

type Recorder = Pick<SimulatedShell, 'links' | 'calls' | 'back'> & typeof window.shell
type Place = [x: number, y: number]
type Opening = { brand?: string; customer?: PersonKey; props?: object; now?: string }

/** A phone with back ends of its own, and everything that a journey does with it. */
export class Phone {
  constructor(
    readonly page: Page,
    private readonly world: string,
  ) {}

  /** Opens a screen, by default on a working day in the evening. */
  async open(screen: string, { props, ...parameters }: Opening = {}) {
    const query = new URLSearchParams({
      screen,
      world: this.world,
      now: '2026-12-17T20:30:00-03:00',
      ...parameters,
    })
    if (props) query.set('props', JSON.stringify(props))
    await this.page.goto(`/device?${query}`)
  }

  /** The screen in front. */
  get front(): Locator {
    return this.page.locator('.screen').last()
  }

  /**
   * Scrolls the screen in front until a condition holds; rows further down are only drawn when they come near. It turns
   * round at each end, since on a slow machine something may appear above after scrolling past.
   */
  async scrollUntil(holds: () => Promise<boolean>, step = 400) {
    await this.page.mouse.move(180, 400)
    let way = step
    await expect(async () => {
      const before = await this.page.evaluate(placeInPage)
      await this.page.mouse.wheel(0, way)
      await this.page.evaluate(drawn)
      if ((await this.page.evaluate(placeInPage)) === before) way = -way
      expect(await holds()).toBe(true)
    }).toPass({ intervals: [100] })
  }
  scrollTo = (target: Locator, step?: number) => this.scrollUntil(() => target.evaluateAll(isAnySeen), step)

  /** Holds back matching requests until the returned function is called. */
  async holdBackEnd(address: string) {
    let release = () => {}
    const released = new Promise<void>((resolve) => (release = resolve))
    await this.page.route(address, async (route) => {
      await released
      await route.continue()
    })
    return release
  }
  breakBackEnd = (fault: Fault) => this.page.request.post(`/worlds/${this.world}/control`, { data: fault })
  mendBackEnds = () => this.page.request.delete(`/worlds/${this.world}/control`)
  requests = async () =>
    (await (await this.page.request.get(`/worlds/${this.world}/requests`)).json()) as AskedRequest[]
  /** Presses the phone's back key, as soon as the screen in front has appeared. */
  async back() {
    await this.appeared()
    await this.page.evaluate(() => (window.shell as Recorder).back())
  }
  /** Goes back to the page from the cart, which the shell opens after a purchase. */
  async leaveCart() {
    await expect(this.front.locator('[data-screen=Basket]')).toBeVisible()
    await this.back()
  }
  /** Waits until the screen in front accepts touches. Clicks wait by themselves, but raw mouse events don't. */
  appeared = () => expect(this.front).toHaveAttribute('data-appeared')
  /** Drags as a finger does, from one point of the window to another. */
  async drag(from: Place, to: Place) {
    await this.page.mouse.move(...from)
    await this.page.mouse.down()
    await this.page.mouse.move(...to, { steps: 10 })
    await this.page.mouse.up()
  }
  /** Taps at a given time in seconds, so that the time between two taps doesn't depend on the machine. */
  async tap([x, y]: Place, timestamp: number) {
    const browser = await this.page.context().newCDPSession(this.page)
    const touch = { touchPoints: [{ x, y }], timestamp }
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', ...touch })
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp })
    await this.page.evaluate(drawn)
  }
  openLink = (link: string) => this.page.evaluate((to) => window.shell.openLink(to), link)
  logOut = () => this.page.evaluate(() => (window.shell as SimulatedShell).logout())
  /** Logs another customer in, while all open screens stay. */
  changeCustomer = (customer: PersonKey) =>
    this.page.evaluate((next) => {
      const shell = window.shell as SimulatedShell
      shell.logout()
      shell.login(next)
    }, customer)
  links = () => this.page.evaluate(() => (window.shell as Recorder).links)
  calls = () => this.page.evaluate(() => (window.shell as Recorder).calls)
}

/** Waits until the page has drawn what a touch changed; if there is nothing to draw, a timeout ends the wait. */
const drawn = () =>
  new Promise<void>((done) => {
    requestAnimationFrame(() => requestIdleCallback(() => done(), { timeout: 500 }))
    setTimeout(done, 1000)
  })

/** The scroll positions of everything under the mouse, added up. */
function placeInPage() {
  let place = 0
  for (let element = document.elementFromPoint(180, 400); element; element = element.parentElement)
    place += element.scrollTop
  return place
}

/** Whether any of the elements is visible. Waits for the answer, so that a slow machine doesn't scroll past them. */
async function isAnySeen(elements: Element[]) {
  const seen = elements.map(
    (element) =>
      new Promise<boolean>((tell) => {
        const watch = new IntersectionObserver(([entry]) => {
          watch.disconnect()
          tell(!!entry?.isIntersecting)
        })
        watch.observe(element)
        setTimeout(() => tell(false), 1000)
      }),
  )
  return (await Promise.all(seen)).includes(true)
}

const secrets = everyone.flatMap(({ token, document }) => [token, document]).filter(Boolean)
const names = everyone.flatMap(({ customerId, addresses }) => [
  customerId,
  ...addresses.map(({ cep }) => cep.replace('-', '-?')),
])
/** Matches ids and postal codes of customers, carts and visitors' lists. Ids are short, so only whole words count. */
const naming = new RegExp(`(?<!\\w)(${[...names, 'carrinho-\\w+', visitorsList].join('|')})(?!\\w)`)
/** Removes port and line numbers, which could be taken for a customer's id. */
const withoutPlaces = (text: string) => text.replace(/(localhost|\.[jt]sx?)(:\d+)+/g, '$1')
const tellsSecret = (text: string) =>
  secrets.some((secret) => text.includes(secret)) || naming.test(withoutPlaces(text))

/** The browser's own messages about requests that a test made fail. */
const isBrowsersOwn = (text: string) => text.startsWith('Failed to load resource')

/** A journey fails when the page throws or logs an error, and when a log holds a secret or names a customer. */
export const test = base.extend<{ phone: Phone }>({
  phone: async ({ page }, provide, { testId, retry }) => {
    const faults: string[] = []
    page.on('pageerror', (error) => faults.push(`thrown: ${error.stack ?? error.message}`))
    page.on('console', (message) => {
      const text = message.text()
      if (message.type() === 'error' && !isBrowsersOwn(text)) faults.push(`logged: ${text}`)
      if (tellsSecret(text)) faults.push(`secret in a log: ${text}`)
    })
    // Each retry has its own back ends, without the data of the failed attempt.
    await provide(new Phone(page, `${testId}-${retry}`))
    expect(faults).toEqual([])
  },
})
export { expect }
