/*
 * Tries single components on the gallery page, without opening a screen of the app. Each test goes
 * to the gallery with a brand and a component in the address, then works by raw drags, keys or
 * double clicks. Raw mouse events don't wait for anything, so positions are measured first and
 * results are polled.
 */
import { expect, test } from './phone'

test('a sheet closes by its handle, however far its content is scrolled', async ({ phone }) => {
  const { page } = phone
  await page.goto('/gallery?brand=pilo&component=PanResponder')
  await page.getByText('BIOGRAFIA').click()
  const sheet = page.getByRole('dialog')
  await sheet.getByText(/^30\./).scrollIntoViewIfNeeded()
  // Makes sure that the content has really scrolled; with item 1 still in view, the drag below
  // would prove nothing about a scrolled sheet.
  await expect(sheet.getByText(/^1\./)).not.toBeInViewport()

  await phone.drag([180, 175], [180, 420])
  await expect(sheet).toBeHidden()
})

test('a select works by the keyboard', async ({ phone: { page } }) => {
  await page.goto('/gallery?brand=pilo&component=Select')
  const model = page.getByRole('combobox', { name: 'Escolha o modelo' })
  await model.press('Enter')
  await page.getByRole('button', { name: 'Brisa Sedan' }).press('Enter')
  await expect(model).toHaveText('Brisa Sedan')
})

test('a picture is zoomed and moved, and a swipe shows the next one', async ({ phone }) => {
  const { page } = phone
  await page.goto('/gallery?brand=pilo&component=PictureViewer')
  const picture = page.getByLabel('Foto 1')
  // The place and size before zooming. Later steps compare with them and start their drags from
  // the middle of this box.
  const { x, y, width, height } = (await picture.boundingBox())!
  const drag = async (distance: number) => {
    await phone.drag([x + width / 2, y + height / 2], [x + width / 2 + distance, y + height / 2])
  }
  const left = async () => (await picture.boundingBox())!.x
  await page.mouse.dblclick(x + width / 2, y + height / 2)
  await expect.poll(async () => (await picture.boundingBox())!.width).toBeGreaterThan(width * 2.4)
  // The picture doesn't follow the finger before its zoom animation has ended.
  const before = await left()
  // A drag that comes too early is ignored, so it is repeated. 40 of the 60 pixels are enough to
  // count as following.
  await expect(async () => {
    await drag(60)
    expect(await left()).toBeGreaterThan(before + 40)
  }).toPass()
  // Dragging the zoomed picture moved it and didn't turn to the next one.
  await expect(page.getByText('1/3')).toBeVisible()

  await page.mouse.dblclick(x + width / 2, y + height / 2)
  // Within half a pixel of the first place, the picture is back at its normal size, and the same
  // kind of drag now turns the page.
  await expect.poll(left).toBeCloseTo(x, 0)
  await drag(-width / 2)
  await expect(page.getByText('2/3')).toBeVisible()
})

test('a list loads anew when it is pulled down', async ({ phone }) => {
  const { page } = phone
  await page.goto('/gallery?brand=pilo&component=LongList')
  const { x, y } = (await page.getByText('Entrega 20').boundingBox())!
  await phone.drag([x + 40, y + 10], [x + 40, y + 110])
  await expect(page.getByText('Entrega 21')).toBeVisible()
})
