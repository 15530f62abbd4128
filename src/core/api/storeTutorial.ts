import { storage } from '../../platform/storage'

const key = 'tutorial_viewed'

/** Remembers on this device whether the customer saw how offers of the physical stores work. */
export class KELMService {
  async shouldShowTutorial() {
    return !(await storage.read(key))
  }

  saveViewed() {
    return storage.write(key, 'true')
  }
}
