/*
 * Runs published coupons through CrossCupomWrapper on a simulated phone, with its shell, storage
 * and back end. A test first prepares the phone, then draws, presses by label, and checks the
 * requests, dialogs, stored values and shell calls that follow. Preparing comes first because the
 * coupons read the stored state when they appear. The first group covers coupons for the cart,
 * among them turns, refusals and changes of customer; the second covers the coupon whose code is
 * copied on the first launch.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Alert, type AlertButton, type TextProps } from 'react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import type { PublishedItem } from '../../content_engine'
import { appEvents } from '../../core/events'
import { CrossCupomWrapper } from './CrossCupomWrapper'

const picture = 'http://back.ends/cupom.svg'
/**
 * The extra fields come last, so a test can override the defaults, the picture included.
 */
const published = (coupon: string, more = {}) => ({ type: 'cross-cupom', coupon, image: picture, ...more })

/**
 * Drawing is left to the test, so that it can still change storage, login or back end before the
 * coupons mount.
 */
function drawCoupons(coupons: PublishedItem[], options?: PhoneOptions) {
  const phone = startPhone(options)
  // Spying again on a method that is already spied on gives the same mock, so its calls are
  // cleared; otherwise dialogs of earlier tests would count. The empty implementation keeps a real
  // dialog from opening.
  const alert = jest.spyOn(Alert, 'alert').mockClear().mockImplementation()
  const draw = () =>
    phone.draw(
      <>
        {coupons.map((data, index) => (
          <CrossCupomWrapper key={index} data={data} />
        ))}
      </>,
    )
  // Coupons are applied by PUT, so this leaves out whatever else the app requests.
  const asked = async () =>
    (await phone.requests()).filter(({ method }) => method === 'PUT').map(({ path }) => path)
  // Presses a button of the latest dialog by calling its handler, the third argument of
  // Alert.alert being the buttons. A text that no button has does nothing.
  const answer = (text: string) => {
    const buttons = alert.mock.lastCall?.[2] as AlertButton[]
    act(() => buttons.find((button) => button.text === text)?.onPress?.())
  }
  return { phone, alert, draw, asked, answer }
}
const press = async (text: string) => fireEvent.press(await screen.findByText(text))

describe('a coupon for the cart', () => {
  test('is applied once by two presses, remembered and reported', async () => {
    const { phone, draw, asked } = drawCoupons([published('casa10')], { customer: 'ana' })
    draw()
    const button = await screen.findByText('APLICAR')
    // Both presses come before the first has been answered, and yet a single request may go out.
    fireEvent.press(button)
    fireEvent.press(button)
    expect(await screen.findByText('APLICADO')).toBeOnTheScreen()
    expect(await asked()).toEqual(['/cart/cart/carrinho-7001/coupon/casa10'])
    expect(phone.shell.storage.LAST_COUPON).toBe('casa10')
    expect(phone.shell.calls.map(({ operation, args }) => [operation, args])).toEqual(
      expect.arrayContaining([
        ['logEvent', ['COUPON_ACTIVATED_VIA_CROSS_COUPON_COMPONENT', { coupon: 'casa10' }]],
        ['trackADBAction', ['PILO:ComponenteAtivacaoCupom', { cupom: { coupon: 'casa10' } }]],
      ]),
    )
  })

  test('asks before it takes the place of another, which then can be applied again', async () => {
    const coupons = [published('CASA10'), published('VOLTE30')]
    const { phone, alert, draw, asked, answer } = drawCoupons(coupons, { customer: 'ana' })
    phone.shell.storage.LAST_COUPON = 'CASA10'
    draw()
    await screen.findByText('APLICADO')
    // CASA10 already says "APLICADO", so the one "APLICAR" left belongs to VOLTE30.
    await press('APLICAR')
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(1))
    expect(alert.mock.lastCall?.[1]).toContain('com o cupom CASA10 ativado. Prefere trocar pelo VOLTE30?')
    answer('Cancelar')
    expect(await asked()).toEqual([])
    await press('APLICAR')
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(2))
    answer('Substituir')
    await waitFor(() => expect(phone.shell.storage.LAST_COUPON).toBe('VOLTE30'))
    // The roles have switched: "APLICAR" is now on CASA10, and the question asks for the swap the
    // other way round.
    await press('APLICAR')
    await waitFor(() => expect(alert.mock.lastCall?.[1]).toContain('trocar pelo CASA10?'))
  })

  test('of two that are pressed at once, the second stays, however slow the first is', async () => {
    const { phone, draw, asked } = drawCoupons([published('CASA10'), published('VOLTE30')], {
      customer: 'ana',
    })
    // Holds back the answer for CASA10 until the returned function is called.
    const answer = phone.holdBackEnd('CASA10')
    draw()
    for (const button of await screen.findAllByText('APLICAR')) fireEvent.press(button)
    // While CASA10 is unanswered, VOLTE30 waits its turn and isn't sent yet.
    await waitFor(async () => expect(await asked()).toHaveLength(1))
    answer()
    await waitFor(() => expect(phone.shell.storage.LAST_COUPON).toBe('VOLTE30'))
    // findByText fails on several matches, so this also shows that just one of the two went back
    // to "APLICAR".
    expect(await screen.findByText('APLICAR')).toBeOnTheScreen()
    expect(await asked()).toEqual(
      ['CASA10', 'VOLTE30'].map((code) => `/cart/cart/carrinho-7001/coupon/${code}`),
    )
  })

  test('what comes after a logout is nobody else’s, nor is a coupon that still waited', async () => {
    const { phone, alert, draw, asked } = drawCoupons([published('CASA10'), published('VOLTE30')], {
      customer: 'ana',
    })
    const answer = phone.holdBackEnd('CASA10')
    draw()
    for (const button of await screen.findAllByText('APLICAR')) fireEvent.press(button)
    await waitFor(async () => expect(await asked()).toHaveLength(1))
    // The customer changes while CASA10 is on its way and VOLTE30 still waits. The late answer
    // must not be remembered for bruno, and the waiting coupon must not be sent to his cart.
    act(() => {
      phone.shell.logout()
      phone.shell.login('bruno')
    })
    answer()
    await waitFor(() => expect(screen.getAllByText('APLICAR')).toHaveLength(2))
    // The checks that follow are about things that don't happen, so all pending work has to end
    // first; otherwise they could pass too early.
    await act(phone.settled)
    expect(await asked()).toEqual(['/cart/cart/carrinho-7001/coupon/CASA10'])
    expect(phone.shell.storage.LAST_COUPON).toBeFalsy()
    expect(alert).not.toHaveBeenCalled()
  })

  test('what another customer’s cart took before the app started is still to be had', async () => {
    const { phone, draw } = drawCoupons([published('CASA10')], { customer: 'bruno' })
    // The stored coupon is marked as belonging to 7001, the number in ana's cart, while bruno is
    // logged in. His coupon therefore starts as not applied.
    Object.assign(phone.shell.storage, { LAST_COUPON: 'CASA10', LAST_COUPON_CUSTOMER: '7001' })
    draw()
    expect(await screen.findByText('APLICAR')).toBeOnTheScreen()
  })

  const ended = 'Esse cupom já foi encerrado.'
  const notNow = 'Não deu para aplicar o cupom agora. Tente de novo daqui a pouco.'
  // Makes requests for coupons fail with the given status.
  const answer = (status: number) => (phone: Phone) => void phone.breakBackEnd({ match: '/coupon/', status })
  // Each row holds the end of the test's name, the expected notice, the code and how to prepare
  // the phone. The first prepares nothing, since the simulated back end itself refuses NATAL20. A
  // refusal says that the coupon has ended; 503, 429 and a missing cart ask for another try.
  test.each([
    ['has ended where the cart refuses it', ended, 'NATAL20', (): void => undefined],
    [
      'can’t be applied now without a cart',
      notNow,
      'CASA10',
      ({ shell }: Phone) => shell.lose('CartManager.getCartId'),
    ],
    ['can’t be applied now where the back end is down', notNow, 'CASA10', answer(503)],
    ['can’t be applied now where the back end is overrun', notNow, 'CASA10', answer(429)],
  ])('it says that it %s, and can be pressed again', async (_case, notice, coupon, prepare) => {
    const { phone, alert, draw } = drawCoupons([published(coupon)], { customer: 'ana' })
    prepare(phone)
    draw()
    await press('APLICAR')
    await waitFor(() => expect(alert).toHaveBeenCalledWith('Poxa...', notice, expect.anything(), undefined))
    expect(await screen.findByText('APLICAR')).toBeOnTheScreen()
    expect(phone.shell.storage.LAST_COUPON).toBeFalsy()
  })

  // Three presses follow: one whose login is given up, one whose login never answers, and one that
  // succeeds. Neither of the first two may block the next.
  test('waits for the login of a visitor, asks again for one that was never answered, and goes on without a question', async () => {
    const { phone, alert, draw, asked } = drawCoupons([published('CASA10')])
    // Another coupon is on the device, yet no dialog may ask about it, as the customer logs in
    // only after the press.
    phone.shell.storage.LAST_COUPON = 'VOLTE30'
    phone.shell.nextLogin = null
    draw()
    await press('APLICAR')
    await waitFor(() =>
      expect(phone.shell.calls).toContainEqual(expect.objectContaining({ operation: 'requestLogin' })),
    )
    // Lets pending promises run, so that a request sent by mistake would be seen in the next
    // check.
    await act(async () => {})
    expect(await asked()).toEqual([])
    const { Navigation } = phone.shell.modules
    const { requestLogin } = Navigation!
    // This login never settles. The original is put back afterwards, so the last press reaches the
    // working one.
    Navigation!.requestLogin = jest.fn(() => new Promise(() => undefined))
    await press('APLICAR')
    await waitFor(() => expect(Navigation!.requestLogin).toHaveBeenCalledTimes(1))
    Navigation!.requestLogin = requestLogin
    passASecond()
    phone.shell.nextLogin = 'bruno'
    await press('APLICAR')
    expect(await screen.findByText('APLICADO')).toBeOnTheScreen()
    expect(await asked()).toEqual(['/cart/cart/carrinho-7002/coupon/CASA10'])
    expect(alert).not.toHaveBeenCalled()
  })

  test('can be applied anew once the order is placed', async () => {
    const { phone, draw } = drawCoupons([published('CASA10')], { customer: 'ana' })
    phone.shell.storage.LAST_COUPON = 'CASA10'
    draw()
    await screen.findByText('APLICADO')
    act(() => phone.shell.emit('didFinishOrder'))
    expect(await screen.findByText('APLICAR')).toBeOnTheScreen()
    // The order empties the stored value instead of removing it.
    expect(phone.shell.storage.LAST_COUPON).toBe('')
  })

  test.each([
    ['another customer comes', ({ shell }: Phone) => shell.login('bruno')],
    ['the customer leaves', ({ shell }: Phone) => shell.logout()],
  ])('can be applied anew once %s, but is still in the cart of who applied it', async (_case, happen) => {
    const { phone, draw } = drawCoupons([published('CASA10')], { customer: 'ana' })
    phone.shell.storage.LAST_COUPON = 'CASA10'
    draw()
    await screen.findByText('APLICADO')
    act(() => happen(phone))
    expect(await screen.findByText('APLICAR')).toBeOnTheScreen()
    // The coupon is still ana's, so her return shows it as applied without another request by
    // press.
    act(() => phone.shell.login('ana'))
    expect(await screen.findByText('APLICADO')).toBeOnTheScreen()
  })
})

describe('a coupon of the first launch', () => {
  // The mixed case is on purpose: the code is copied as CHEGUEI30, and the stored and copied
  // values have to match it whatever their case.
  const greeting = published('chegUEI30', { isFirstLaunch: 'sim' })

  // The columns are the name, whether this is the first launch, the stored values, the clipboard
  // and the expected label, where null means that the coupon doesn't show. A stored activation
  // isn't enough for "copiado": the clipboard must still hold the code, so "oi" brings back
  // "copiar código".
  test.each([
    ['shows on the first launch', true, {}, '', 'copiar código'],
    ['stays beneath its dialog', true, { FIRST_LAUNCH_COUPON_SHOWED: 'chegUEI30' }, '', 'copiar código'],
    ['gives way to the one that was shown', true, { FIRST_LAUNCH_COUPON_SHOWED: 'OUTRO' }, '', null],
    ['is gone later on', false, {}, '', null],
    ['knows that it was copied', true, { FIRST_LAUNCH_COUPON_ACTIVATED: 'x' }, 'CHEGUEI30', 'copiado'],
    [
      'sees that something else was copied since',
      true,
      { FIRST_LAUNCH_COUPON_ACTIVATED: 'x' },
      'oi',
      'copiar código',
    ],
  ])('%s', async (_case, firstLaunch, stored, clipboard, label) => {
    // The cart coupon beside it shows in each case, which gives the test something to wait for
    // even where the greeting stays away.
    const { phone, draw } = drawCoupons([greeting, published('CASA10')])
    Object.assign(phone.shell, { firstLaunch, clipboard })
    Object.assign(phone.shell.storage, stored)
    draw()
    await screen.findByText('APLICAR')
    await act(async () => {})
    const labels = () => screen.queryAllByText(/^copia/).map(({ props }) => (props as TextProps).children)
    await waitFor(() => expect(labels()).toEqual(label ? [label] : []))
  })

  test('copies its code at each press, and reports the first', async () => {
    const { phone, draw } = drawCoupons([greeting])
    phone.shell.firstLaunch = true
    draw()
    await press('copiar código')
    expect(phone.shell.clipboard).toBe('CHEGUEI30')
    // Emptying the clipboard proves that the second press writes the code again, though the button
    // already says "copiado".
    phone.shell.clipboard = ''
    await press('copiado')
    expect(phone.shell.clipboard).toBe('CHEGUEI30')
    expect(phone.shell.calls.filter(({ operation }) => operation === 'logEvent')).toHaveLength(1)
  })

  test('is copied when its dialog copies it', async () => {
    const { phone, draw } = drawCoupons([greeting])
    phone.shell.firstLaunch = true
    draw()
    await screen.findByText('copiar código')
    // Stands in for the dialog: the event alone, without a press, switches the label.
    act(() => appEvents.emit('crossCupom:activated', 'CHEGUEI30'))
    expect(await screen.findByText('copiado')).toBeOnTheScreen()
  })
})

test('a coupon without a code, or marked in a way of its own, shows nothing', () => {
  // An empty code stops the first. "talvez" is neither "sim" nor "não", so the second is drawn as
  // neither kind of coupon.
  drawCoupons([published(''), published('CASA10', { isFirstLaunch: 'talvez' })]).draw()
  expect(screen.toJSON()).toBeNull()
})

test('the picture and the line below lead on, once a second', async () => {
  const more = { imageLink: 'hotsite/casa', infoText: 'ver os produtos', infoLink: 'hotsite/produtos' }
  const { phone, draw } = drawCoupons([published('CASA10', more)])
  draw()
  const card = screen.getByLabelText('Cupom CASA10')
  fireEvent.press(card)
  // The second press follows at once and must not open the link again.
  fireEvent.press(card)
  await waitFor(() => expect(phone.shell.links).toEqual(['pilo://navigation/hotsite/casa']))
})

type Phone = ReturnType<typeof startPhone>
