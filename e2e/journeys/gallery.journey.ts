import { brandKeys } from '../../src/core/brand/brands'
import { expect, test } from './phone'

const pages = brandKeys.flatMap((brand) => [`brand=${brand}`, `brand=${brand}&release=older`])

for (const query of pages) {
  test(`draws every component of the kit with ${query}`, async ({ phone: { page } }) => {
    await page.goto(`/gallery?${query}`)
    await expect(page.locator('.specimen').first()).toBeVisible()
    await page.evaluate(scrollThrough)
    await expect(page.locator('section.waiting')).toHaveCount(0)
    expect(await page.locator('.specimen').count()).toBeGreaterThan(100)
  })
}

test('shows a component in all four brands side by side, each under its name', async ({
  phone: { page },
}) => {
  await page.setViewportSize({ width: 1800, height: 900 })
  await page.goto('/gallery?component=Button')
  for (const brand of brandKeys) {
    const phone = page.getByRole('figure', { name: brand })
    await expect(phone.frameLocator('iframe').getByText('PRONTO').first()).toBeVisible()
  }
})

/** Scrolls to each section, and stays long enough for its observer to notice. */
async function scrollThrough() {
  for (const section of document.querySelectorAll('section')) {
    section.scrollIntoView()
    for (let frames = 0; frames < 2; frames++) await new Promise((resolve) => requestAnimationFrame(resolve))
  }
}
