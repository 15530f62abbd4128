import { screenProperties } from '../preview/shell'
import {
  createHotsiteStore,
  HotsiteService,
  searchPage,
  type HotsiteConfigs,
  type HotsiteProps,
  type HotsiteScreenProps,
} from '../src/listing'
import { startPhone, world, type PhoneOptions } from './phone'

type Options = PhoneOptions & Pick<HotsiteProps, 'navigation'> & { configs?: Partial<HotsiteConfigs> }

/** The state of a page of the site, without a view. `load` loads the page. */
export function hotsitePage(slugURL: string, { navigation, configs = {}, ...options }: Options = {}) {
  const phone = startPhone(options)
  const props = { slugURL, configs }
  const given = screenProperties({
    brand: options.brand ?? 'pilo',
    screen: 'Hotsite',
    backEnds: world,
    props,
  })
  const screenProps = given as HotsiteScreenProps
  const screen = createHotsiteStore({ screenProps, navigation })
  screen.mount()
  const search = searchPage(screenProps)
  if (search) {
    const { term: searchTerm, slugResult } = search
    screen.setState({ type: 'search', searchTerm, slugResult, requestParams: slugResult })
  }
  return { phone, screen, load: () => HotsiteService.fetchHotsitePage(screen) }
}
