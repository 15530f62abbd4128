/*
 * Lets one choose how the simulated phone is opened and act on it while it runs. Brand, screen,
 * product and basket go into the phone's address, so changing them opens a new frame through
 * `open`. Logins, answers, links and the other shell buttons reach into the running frame through
 * `phone()` and leave it open. Once a frame has loaded, meetShell passes the chosen answers to its
 * new shell and listens for logins, which keeps the customer shown here in step with the phone.
 */
import { useRef, useState } from 'react'
import { people, type PersonKey } from '../../backends/people'
import { brandKeys } from '../../src/core/brand/brands'
import type { SimulatedShell } from '../shell'
import { baskets, type BasketChoice } from '../shell/basketSettings'
import { screenNames, screens } from '../shell/screens'
import { BackEnds } from './BackEnds'
import { Choices } from './Choices'
import { PhoneFrame } from './PhoneFrame'
import { plainProduct, productProperties, ProductSetup } from './ProductSetup'
import { ShellLog } from './ShellLog'

const customers = ['nobody', ...(Object.keys(people) as PersonKey[])] as const
const logins = [...(Object.keys(people) as PersonKey[]), 'refused'] as const
const speeds = ['prompt', 'slow'] as const
/**
 * Goes to both the phone and the BackEnds panel, so that faults chosen there hit the back ends of
 * this phone. Another `world` in the workbench's address keeps its data and faults apart.
 */
const world = new URLSearchParams(location.search).get('world') ?? 'preview'
/** How the shell answers the screens. */
type Answers = { login: (typeof logins)[number]; speed: (typeof speeds)[number] }

/** The phone in its frame, with everything that can be chosen, watched or broken. */
export function Workbench() {
  const frame = useRef<HTMLIFrameElement>(null)
  // `times` counts the openings and is the frame's key: raising it is what replaces the phone,
  // even if nothing else changed.
  const [opened, setOpened] = useState({
    brand: 'pilo' as (typeof brandKeys)[number],
    screen: 'Home',
    product: plainProduct,
    basket: 'as the brand has it' as BasketChoice,
    times: 0,
  })
  // Follows the shell's own customer once a phone runs. It changes the address below, but
  // PhoneFrame ignores that until the next opening, so a login doesn't reload the phone.
  const [customer, setCustomer] = useState<(typeof customers)[number]>('ana')
  const [answers, setAnswers] = useState<Answers>({ login: 'ana', speed: 'prompt' })
  // Looked up at each use, because every opening brings a new window with a new shell. It is
  // undefined until that shell exists.
  const phone = () => frame.current?.contentWindow?.shell as SimulatedShell | undefined

  const open = (change: Partial<typeof opened>) =>
    setOpened({ ...opened, ...change, times: opened.times + 1 })
  /** Not every brand's app has the screen that is open. */
  const openBrand = (brand: typeof opened.brand) =>
    open({ brand, screen: screenNames(brand).includes(opened.screen) ? opened.screen : 'Home' })
  const query = new URLSearchParams({ brand: opened.brand, screen: opened.screen, world })
  // Without this parameter the phone starts with nobody logged in.
  if (customer !== 'nobody') query.set('customer', customer)
  if (opened.basket !== 'as the brand has it') query.set('basket', opened.basket)
  const isProduct = opened.screen === 'ProductPage'
  // Only the product page gets props, as JSON: the plain product gives its id and an empty
  // `feature`.
  if (isProduct) query.set('props', JSON.stringify(productProperties(opened.product)))

  function setUp({ login, speed }: Answers) {
    // Stored even without a shell, so that meetShell can apply the choice to the next one.
    setAnswers({ login, speed })
    const shell = phone()
    if (!shell) return
    // 'refused' becomes null, which requestLogin answers with `logged: false`.
    shell.nextLogin = login === 'refused' ? null : login
    shell.delay = speed === 'slow' ? 3000 : 0
  }
  /** The page may have loaded before its shell exists: then this waits for the shell. */
  function meetShell() {
    const shell = phone()
    // `once` keeps a later event of the same window from adding the listeners below a second time.
    if (!shell) return frame.current?.contentWindow?.addEventListener('shell', meetShell, { once: true })
    setUp(answers)
    // The customer also changes when a screen asks for a login.
    const showCustomer = () => setCustomer(shell.customer ?? 'nobody')
    shell.listen('userLogin', showCustomer)
    shell.listen('userLogout', showCustomer)
  }
  /** Changes the customer while the open screens stay. A phone that hasn't finished starting starts again instead. */
  function changeCustomer(next: typeof customer) {
    const shell = phone()
    if (!shell) {
      setCustomer(next)
      // The new frame gets the customer through its address, as there is no shell yet to log in
      // to.
      return open({})
    }
    // Pressing the current customer again would otherwise log out and in for nothing.
    if (next === (shell.customer ?? 'nobody')) return
    // Going from one customer to another is a logout followed by a login. The state isn't set
    // here, since the listeners of meetShell do that.
    if (shell.customer) shell.logout()
    if (next !== 'nobody') shell.login(next)
  }
  const moveLocation = () => phone()?.moveTo(prompt('Postal code chosen in the location bar', '50030230'))
  function openLink() {
    const search = `${opened.brand}://navigation/busca?s_term=tv&sourcetype=search`
    const link = prompt('Link that the phone shall open', search)
    // A cancelled or emptied prompt opens nothing.
    if (link) phone()?.openLink(link)
  }
  function loseOperation() {
    const operation = prompt('Operation that this shell shall lack', 'AppConfig.getConfigByName')
    if (operation) phone()?.lose(operation)
  }
  /** Simulates the first launch of the app: nothing is stored, and the home offers its welcome coupon. */
  function launchFirst() {
    const shell = phone()
    if (!shell) return
    // Empties the storage object instead of replacing it, so that code already holding it finds it
    // empty too. This and the flag come before Home opens, which would otherwise start with the
    // old values.
    for (const name of Object.keys(shell.storage)) delete shell.storage[name]
    shell.firstLaunch = true
    shell.open('Home')
  }

  return (
    <main>
      <aside>
        <Choices title="Brand" values={brandKeys} chosen={opened.brand} onChoose={openBrand} />
        <Choices
          title="Screen"
          values={screenNames(opened.brand).filter((name) => !screens[name]?.isEmpty)}
          chosen={opened.screen}
          onChoose={(screen) => open({ screen })}
        />
        {isProduct && <ProductSetup opening={opened.product} onChange={(product) => open({ product })} />}
        <Choices
          title="Basket"
          values={baskets}
          chosen={opened.basket}
          onChoose={(basket) => open({ basket })}
        />
        <Choices
          title="Logged in"
          values={customers}
          chosen={customer}
          onChoose={changeCustomer}
          about={(name) => (name === 'nobody' ? 'Looks around without an account.' : people[name].about)}
        />
        <Choices
          title="When a screen asks for login"
          values={logins}
          chosen={answers.login}
          onChoose={(login) => setUp({ ...answers, login })}
        />
        <Choices
          title="Shell answers"
          values={speeds}
          chosen={answers.speed}
          onChoose={(speed) => setUp({ ...answers, speed })}
        />
        <h2>Shell</h2>
        <div className="choices">
          <button onClick={() => phone()?.back()}>press back</button>
          <button onClick={launchFirst}>launch for the first time</button>
          <button onClick={() => phone()?.emit('reloadView')}>send reloadView</button>
          <button onClick={moveLocation}>change the location…</button>
          <button onClick={openLink}>open a link…</button>
          <button onClick={loseOperation}>lose an operation…</button>
        </div>
        <h2>More</h2>
        <div className="choices">
          <a href={`/device?${query}`}>this screen alone</a>
          <a href="/gallery">gallery</a>
        </div>
      </aside>
      <div className="phone">
        <PhoneFrame key={opened.times} ref={frame} address={`/device?${query}`} onLoad={meetShell} />
      </div>
      <aside>
        <BackEnds world={world} onChange={() => open({})} onFresh={() => phone()?.forget()} />
        <ShellLog phone={phone} />
      </aside>
    </main>
  )
}
