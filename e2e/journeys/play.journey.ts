/*
 * Plays the quiz, the wizard and the stories of the games page, with the page's clock under the
 * control of the test. Long waits are skipped by moving that clock on, so timers run out without
 * real waiting. Gestures come from the mouse, from taps or from touch events sent straight to the
 * browser, since a story reacts to each of them.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './phone'

const games = { slugURL: '/hotsite/jogue-e-descubra' }
/**
 * The right answers in the order of the questions.
 */
const right = ['Chuveiro elétrico', 'Entre 43 e 50 polegadas', 'Resiste a pó e a mergulhos rasos']

// Installed before a test opens its page, so the page's timers are under this clock from the
// start.
test.beforeEach(({ page }) => page.clock.install())

test('a quiz found on the home is lost, tried again and won', async ({ phone }) => {
  await phone.open('Home', { brand: 'vrun' })
  const { page, front } = phone
  await phone.scrollTo(front.getByRole('button', { name: 'Oferta do dia' }))
  await front.getByRole('button', { name: 'Jogos' }).click()

  // Answers a question and moves the clock on by three seconds. The page can render between the
  // two steps, so a timer that starts only then can still run out in the second.
  async function answer(name: string) {
    await front.getByRole('radio', { name }).click()
    await page.clock.runFor(1000)
    await page.clock.runFor(2000)
  }
  await expect(front.getByText('Gabaritou!')).toBeHidden()
  await front.getByRole('button', { name: 'começar' }).click()
  // One wrong answer and then the last two right ones give the 2 that is expected below.
  await answer('Geladeira')
  for (const name of right.slice(1)) await answer(name)
  await expect(front.getByText('Você acertou 2 perguntas!')).toBeInViewport()
  await front.getByRole('button', { name: 'tentar de novo' }).click()
  await front.getByRole('button', { name: 'começar' }).click()
  for (const name of right) await answer(name)
  await expect(front.getByText('Gabaritou!')).toBeInViewport()
  await front.getByRole('button', { name: 'ver as ofertas' }).click()
  await expect.poll(phone.links).toContain('vrun://navigation/hotsite/semana-da-casa')
})

test('a wizard leads to products, back and to others', async ({ phone }) => {
  await phone.open('Hotsite', { brand: 'teka', props: games })
  const { front } = phone
  const answer = (name: string) => front.getByRole('button', { name }).click()
  await phone.scrollTo(front.getByRole('button', { name: 'Alguém da família' }))
  await answer('Alguém da família')
  await answer('Fica no sofá')
  await expect(front.getByText('No sofá, com o quê na mão?')).toBeVisible()
  // Goes back to the first question, where another answer leads to another result.
  await answer('Anterior')
  await expect(front.getByText('No sofá, com o quê na mão?')).toBeHidden()
  await answer('Cozinha para todo mundo')
  await expect(front.getByText('O presente certo é um ajudante de cozinha')).toBeVisible()
  await front
    .getByText(/^Cafeteira/)
    .first()
    .click()
  await expect.poll(phone.links).toEqual([expect.stringMatching(/^teka:\/\/produto\/\d+/)])
  await phone.back()
  // The wizard still stands at its result after the product is closed, so it can be started again
  // from there.
  await answer('Começar novamente')
  await expect(front.getByText('Para quem é o presente?')).toBeVisible()
})

test('a story is paused, skipped and closed by finger, mouse and back key, and its link opened', async ({
  phone,
}) => {
  await phone.open('Hotsite', { brand: 'ovra', props: games })
  const { page } = phone
  const close = page.getByRole('button', { name: 'Fechar' })
  // The words of a picture are part of its address in encoded form: "Moa na hora" is looked for as
  // "Moa%20na%20hora".
  const shows = (words: string) =>
    expect(page.getByTestId('story').locator('img')).toHaveAttribute(
      'src',
      new RegExp(encodeURIComponent(words)),
    )
  const open = async (title: string) => {
    await page.getByRole('button', { name: title }).click()
    // Waits for the end of the animation, since only a still element can be hovered.
    await close.hover()
  }

  await open('Café de verdade em casa')
  await shows('Moa na hora')
  await page.mouse.move(200, 400)
  await page.mouse.down()
  await expect(close).toBeHidden()
  // While the finger is down, even twenty seconds don't bring the next picture.
  await page.clock.runFor(20_000)
  await shows('Moa na hora')
  await page.mouse.up()
  await expect(close).toBeVisible()
  // After the release time counts again, and six seconds are enough for the next picture.
  await page.clock.runFor(6000)
  await shows('Água a 92')
  await page.touchscreen.tap(200, 400)
  await shows('Sua cafeteira')
  await phone.back()
  await expect(close).toBeHidden()

  await open('Sua primeira bike')
  await swipe(page, [-150, 0])
  await shows('Luz de lado')
  await swipe(page, [0, 250])
  await expect(close).toBeHidden()

  await open('Um canto para ler')
  await swipe(page, [0, -250])
  // The list is exact, so neither the taps nor the swipes before this one may have opened a link.
  await expect.poll(phone.links).toEqual(['ovra://navigation/categoria/moveis'])
})

test('a second press at another place of a button counts while the page scrolls', async ({ phone }) => {
  await phone.open('Hotsite', { brand: 'vrun', props: games })
  const { page, front } = phone
  const story = front.getByRole('button', { name: 'Café de verdade em casa' })
  const close = page.getByRole('button', { name: 'Fechar' })
  // The first press is in the middle of the button; the second one below is near its corner.
  await story.click()
  await expect(close).toBeVisible()
  await phone.back()
  await expect(close).toBeHidden()

  const { x, y } = (await story.boundingBox())!
  // With the clock stopped, the page scrolls at once after the press begins, however slow the machine is.
  await page.clock.pauseAt(Date.now() + 60_000)
  await page.mouse.move(x + 50, y + 50)
  await page.mouse.down()
  // The page reports scrolling between press and release although the mouse stays still. The press
  // must count all the same.
  await front.dispatchEvent('scroll')
  await page.mouse.up()
  // The story needs a running clock again to open.
  await page.clock.resume()
  await expect(close).toBeVisible()
})

/** Swipes from the middle of the screen. */
async function swipe(page: Page, [right, down]: [right: number, down: number]) {
  // Playwright's touchscreen can only tap, so a swipe is sent to the browser as single touch
  // events.
  const touch = await page.context().newCDPSession(page)
  const steps = 8
  // Step 0 puts the finger down and steps 1 to 8 move it. For [-150, 0], x goes from 200 by 18.75
  // each time down to 50.
  for (let step = 0; step <= steps; step++) {
    const point = { x: 200 + (right * step) / steps, y: 400 + (down * step) / steps }
    const type = step ? 'touchMove' : 'touchStart'
    await touch.send('Input.dispatchTouchEvent', { type, touchPoints: [point] })
  }
  // The end of a touch has no points left.
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}
