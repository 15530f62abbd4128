import { brandKeys } from '../../src/core/brand/brands'
import { expect, test } from './phone'

for (const brand of brandKeys) {
  test(`draws every component of the kit for ${brand}`, async ({ phone }) => {
    await phone.page.goto(`/gallery?brand=${brand}`)
    await expect(phone.page.getByRole('heading', { name: 'Wrapper' })).toBeVisible()
    expect(await phone.page.locator('.specimen').count()).toBeGreaterThan(100)
  })
}
