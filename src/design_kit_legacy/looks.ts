/*
 * Lays the older release's looks over the current ones, so a key not named here follows the
 * current release. Records such as alertError and stampCorners are spread once more to keep the
 * other brands' entries, while an empty record such as badgeFrame leaves no brand an entry. The
 * platform is asked once, when the module loads, for teka's card frame.
 */
import { currentRelease, type Release } from '../design_kit'
import { osName } from '../platform/os'
import { legacyButtonLooks } from './buttonLooks'
import { missingIcons } from './missingIcons'

const { looks: current } = currentRelease

/** What the older release draws otherwise. */
export const looks: Release['looks'] = {
  ...current,
  missingIcons,
  button: legacyButtonLooks,
  alertError: { ...current.alertError, vrun: 'icon-close' },
  alertTitleAbove: true,
  badgeFrame: {},
  badgeStrong: {},
  stampCorners: { ...current.stampCorners, ovra: 0, vrun: 0 },
  stampGround: { pilo: '#333' },
  cardFrame: { teka: osName === 'ios' ? { boxShadow: '0 2px 3px #ccc' } : {} },
  linkGrey: { ...current.linkGrey, pilo: 'darker' },
  navigationBar: { height: 20, ground: {} },
  pictureCorners: { pilo: 10 },
  strongTitles: {},
  namedTime: {},
  radiosInRow: true,
  radioAlign: true,
  tabsFitText: true,
  tabStrong: {},
  tabsWithoutIcons: ['secondary'],
  productCard: {
    countsReviews: true,
    infoGrey: 'dark',
    fillsEmptyInfo: true,
    pickup: 'pegue na loja',
    pickupHidesOffer: false,
    conditionLetters: true,
    ruledLines: {},
    preSale: { pilo: 'primary' },
  },
}
