/*
 * Creates a new service for each call, so the remembered view must come from storage.
 */
import { startPhone } from '../../../testing/phone'
import { KELMService } from './storeTutorial'

test('the tutorial is due until it was seen on this device', async () => {
  startPhone()
  expect(await new KELMService().shouldShowTutorial()).toBe(true)
  await new KELMService().saveViewed()
  expect(await new KELMService().shouldShowTutorial()).toBe(false)
})
