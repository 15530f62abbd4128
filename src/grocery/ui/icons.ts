/*
 * Maps icon names to what `SvgIcon` draws: a list of coloured paths, or a bundled picture. Most
 * entries are a single path from the icon set, made by `sign`; `refused` lays an error mark over
 * one, and a few are put together by hand. The lookup accepts only the map's own keys, so a name
 * such as 'toString' finds nothing, and `SvgIcon` then takes the string as a picture's address.
 */
import {
  mdiAccountOutline,
  mdiArrowLeft,
  mdiBasketOutline,
  mdiCheckCircleOutline,
  mdiChevronDown,
  mdiChevronRight,
  mdiChevronUp,
  mdiCircleOutline,
  mdiClipboardCheckOutline,
  mdiClipboardTextOutline,
  mdiClockOutline,
  mdiClose,
  mdiCloseCircle,
  mdiCreditCardOutline,
  mdiCrosshairsGps,
  mdiCurrencyUsd,
  mdiDotsVertical,
  mdiEmoticonSadOutline,
  mdiFacebook,
  mdiForumOutline,
  mdiGiftOutline,
  mdiLockOutline,
  mdiLogoutVariant,
  mdiMapMarker,
  mdiMapMarkerOutline,
  mdiMapMarkerRadiusOutline,
  mdiMinus,
  mdiPhoneInTalkOutline,
  mdiPlus,
  mdiPlusCircleOutline,
  mdiRefresh,
  mdiShareVariant,
  mdiShoppingOutline,
  mdiSquareEditOutline,
  mdiStar,
  mdiStarOutline,
  mdiTagMultipleOutline,
  mdiTicketPercentOutline,
  mdiTimerSand,
  mdiTrashCanOutline,
  mdiWalletOutline,
} from '@mdi/js'
import type { ImageSourcePropType } from 'react-native'
import fennu from '../pictures/fennu.png'
import logo from '../pictures/logo.png'

/** One of the paths that make an icon, in a view box of 24 by 24. */
type GroceryShape = { d: string; color?: string; transform?: string }
/**
 * `SvgIcon` tells the two kinds apart by `Array.isArray`, so paths must stay in an array even when
 * there is just one. It also uses `d` as the key, so no path may occur twice within an icon.
 */
type GroceryDrawing = GroceryShape[] | { picture: ImageSourcePropType }

/**
 * A colour left undefined is filled in by `SvgIcon` with black.
 */
const sign = (d: string, color?: string, transform?: string): GroceryShape[] => [{ d, color, transform }]
/**
 * A full circle that fills the view box. `refused` puts it in white beneath the error mark, which
 * parts the mark from the icon and shows through its cross. Both are halved to 12 units before
 * they are moved: at '-1 12.5' the disc spans -1 to 11 across and 12.5 to 24.5 down, the lower
 * left, while '12.500 -0.500' takes it to the upper right.
 */
const disc = 'M12 0a12 12 0 1 0 0 24 12 12 0 0 0 0-24z'
/** An icon with an error mark on it, in the lower left corner unless another one is given. */
const refused = (d: string, color?: string, corner = '-1 12.5'): GroceryShape[] => [
  { d, color },
  { d: disc, color: '#fff', transform: `translate(${corner}) scale(0.5)` },
  { d: mdiCloseCircle, color, transform: `translate(${corner}) scale(0.5)` },
]
/**
 * Five short strokes near the edges, two above, one at each side and one below. They leave the
 * middle free for the star of `ICON_PRIME`, which is scaled to 0.8 and moved by 2.4 to stay
 * centred: 2.4 + 0.8 * 12 is 12.
 */
const rays =
  'M4.600 1.500l2 2.400-1 .8-2-2.400zM19.400 1.500l-2 2.400 1 .8 2-2.400zM0 12.500l3-.9.4 1.300-3 .9zM24 12.500l-3-.9-.4 1.300 3 .9zM11.300 21h1.400v3h-1.400z'
const orange = '#f28d1f'
/**
 * Matches the theme's grey but is written out here, so a change in the theme doesn't reach the
 * icons.
 */
const grey = '#bbb'

/** The grocery's icons, each in its own colours: black, unless another is named. */
export const groceryIcons = {
  ICON_ADDRESS: sign(mdiMapMarkerOutline),
  ICON_ARROW_DOWN: sign(mdiChevronDown),
  ICON_ARROW_LEFT: sign(mdiArrowLeft),
  ICON_ARROW_RIGHT: sign(mdiChevronRight),
  ICON_ARROW_UP: sign(mdiChevronUp),
  ICON_COUPON: sign(mdiTicketPercentOutline, undefined, 'rotate(-30 12 12)'),
  ICON_EDIT: sign(mdiSquareEditOutline),
  ICON_EMPTY_HOURS: refused(mdiClockOutline),
  ICON_FACEBOOK: sign(mdiFacebook),
  ICON_GIFT: sign(mdiGiftOutline),
  ICON_GPS: sign(mdiCrosshairsGps),
  ICON_HELP: sign(mdiPhoneInTalkOutline),
  ICON_HOUR_GLASS: sign(mdiTimerSand),
  ICON_ERROR_QTD: refused(mdiShoppingOutline, grey),
  ICON_ERROR_REMOVE: refused(mdiTrashCanOutline, grey),
  ICON_SAD_WARNING: sign(mdiEmoticonSadOutline, orange),
  ICON_SUCCESS: sign(mdiCheckCircleOutline, grey),
  ICON_CLOSE: sign(mdiClose),
  ICON_DOLAR: sign(mdiCurrencyUsd),
  ICON_DOTS: sign(mdiDotsVertical),
  ICON_OBS: sign(mdiForumOutline),
  ICON_PAYMENT: sign(mdiCreditCardOutline),
  ICON_RADIO_CHECKED: sign(mdiCheckCircleOutline, '#8dcf37'),
  ICON_RADIO: sign(mdiCircleOutline, grey),
  ICON_RATE_ORDER: sign(mdiClipboardTextOutline),
  ICON_LOGOUT: sign(mdiLogoutVariant),
  ICON_MINUS: sign(mdiMinus),
  ICON_NO_CARD: refused(mdiCreditCardOutline, undefined, '12.500 -0.500'),
  ICON_ORDERS: sign(mdiBasketOutline),
  ICON_PLUS_IN_CIRCLE: sign(mdiPlusCircleOutline, orange),
  ICON_PLUS: sign(mdiPlus),
  ICON_PRIME: [{ d: mdiStarOutline, transform: 'translate(2.4 2.4) scale(0.8)' }, { d: rays }],
  ICON_PRIVACY: sign(mdiLockOutline),
  ICON_PROMOTION: sign(mdiTagMultipleOutline),
  ICON_STAR_OUTLINE: sign(mdiStarOutline),
  ICON_STAR: sign(mdiStar),
  ICON_TRASH: sign(mdiTrashCanOutline),
  ICON_USER: sign(mdiAccountOutline),
  ICON_WALLET: sign(mdiWalletOutline),
  ICON_CLOSE_IMG: sign(mdiClose),
  ICON_COUPONS_IMG: sign(mdiTicketPercentOutline),
  ICON_MENU_ORDERS_IMG: sign(mdiBasketOutline),
  ICON_LOCATION_IMG: sign(mdiMapMarker),
  ICON_MENU_POSTAL_CODE_IMG: sign(mdiMapMarkerRadiusOutline),
  ICON_IVU_IMG: sign(mdiWalletOutline, '#e5007d'),
  ICON_MENU_WALLET_IMG: sign(mdiWalletOutline),
  ICON_MENU_USER_IMG: sign(mdiAccountOutline),
  ICON_ORDER_STATUS_IMG: sign(mdiClipboardCheckOutline),
  ICON_CHEVRON_RIGHT_IMG: sign(mdiChevronRight),
  ICON_REFRESH_IMG: sign(mdiRefresh),
  ICON_MENU_LOGOUT_IMG: sign(mdiLogoutVariant),
  ICON_ARROW_LEFT_WHITE_IMG: sign(mdiArrowLeft, '#fff'),
  ICON_SHARE: sign(mdiShareVariant, orange),
  ICON_FENNU_IMG: { picture: fennu },
  ICON_LOGO: { picture: logo },
} satisfies Record<string, GroceryDrawing>
/**
 * Follows the map's keys, which `satisfies` keeps exact, so a new entry is a valid name at once.
 */
export type GroceryIconName = keyof typeof groceryIcons

/** The icon of a name, if there is one. */
export const findGroceryIcon = (name: string): GroceryDrawing | undefined =>
  Object.hasOwn(groceryIcons, name) ? groceryIcons[name as GroceryIconName] : undefined
