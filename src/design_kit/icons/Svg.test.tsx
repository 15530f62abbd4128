/*
 * Checks that icons are found by name and brand, and that the right colours, sizes and turns reach
 * the native elements. Icons are rendered for real and then looked up by the names of the native
 * components of `react-native-svg`, so these tests depend on what that library passes down.
 */
import { render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { processColor } from 'react-native'
import { brandKeys } from '../../core/brand'
import { findIcon } from './findIcon'
import { Svg } from './Svg'

/**
 * The list is split at any run of white space, so names may be moved between lines freely.
 */
const asked =
  `automotive-compatible-cars books-hardcover icon-airplane icon-alert-error icon-alert-info icon-alert-warning
  icon-alert-warning-circle icon-appearance-condition icon-arrow icon-arrow-carousel icon-arrow-discount icon-attendance-doubt
  icon-bank-slip icon-basket icon-brand icon-brand-card icon-brand-card-default icon-brand-rounded icon-breadcrumb icon-check
  icon-clock icon-close icon-credit-card icon-delivery icon-dimensions-depth icon-dimensions-height icon-dimensions-info
  icon-dimensions-width icon-directions-walk icon-disclaimer icon-dollar-sign icon-doubt icon-down icon-download
  icon-error-connection icon-fire icon-functioning-condition icon-gallery icon-heart icon-heart-full icon-heart-full-bf
  icon-image-unavailable icon-info icon-international icon-itens-condition icon-ivu icon-ivu-card icon-ivu-credit-card
  icon-ivu-symbol icon-ivu-symbol-white icon-ivu-text icon-ivu-text-bw icon-like icon-map-reference icon-map-reference2 icon-minus
  icon-multiplus icon-offer-discount icon-package-condition icon-pencil icon-pickup-autostore icon-pickup-store icon-pickup-store-b
  icon-pix icon-plus icon-prime icon-prime-atomico icon-prime-white icon-profile icon-rating-star icon-rating-stars icon-right-arrow
  icon-search icon-share icon-smile icon-status icon-synopsis icon-tire icon-trash icon-truck icon-warranty-condition
  social-appstore social-gplay super-cashback-background`.split(/\s+/)

test.each(brandKeys)('%s has a drawing for every icon that screens ask for', (brand) => {
  // Comparing the names left over with an empty list, rather than a count, makes a failure say
  // which icons the brand lacks.
  expect(asked.filter((name) => !findIcon(brand, name))).toEqual([])
})

const theme = { brand: 'pilo' } as const
const drawn = (type: string) => screen.root.findAll((node) => String(node.type) === type)
/**
 * Gives the fill of the first path only; an icon that draws nothing gives undefined.
 */
const fillOf = (element: ReactElement) => {
  render(element)
  return drawn('RNSVGPath')[0]?.props.fill as unknown
}

// The first two are names that the theme resolves, 'primary' by brand; the third is no such name
// and goes through as it is. The capitals in the icon's name check that case doesn't matter.
test.each([
  ['primary', '#ff6914'],
  ['yellow', '#F6D13A'],
  ['#666', '#666'],
])('fills an icon in %s', (fill, colour) => {
  // The library hands its native path a colour as an object with a type and a processed number, so
  // the expected value is built in the same shape.
  const expected = { type: 0, payload: processColor(colour) }
  expect(fillOf(<Svg theme={theme} image="ICON-CHECK" fill={fill} />)).toEqual(expected)
})

test('keeps the colours of an icon that is asked for without a fill', () => {
  expect(fillOf(<Svg theme={{ brand: 'teka' }} image="icon-brand" />)).toEqual({
    type: 0,
    payload: processColor('#0433ff'),
  })
})

// 'toString' is there because every plain object inherits it: a lookup that doesn't stop at own
// keys would find a function and take it for a drawing.
test.each([undefined, '', 'icon-unheard-of', 'toString'])('draws nothing for the name %p', (image) => {
  render(<Svg theme={theme} image={image} />)
  expect(screen.toJSON()).toBeNull()
})

test('turns an icon, 10 by 10 unless told otherwise', () => {
  render(<Svg theme={theme} image="icon-arrow" rotate={270} />)
  // With `rotate` given, the outermost element is the wrapping view, which holds the turn; the
  // canvas lies inside it.
  expect(screen.root.props.style).toEqual({ transform: [{ rotate: '270deg' }] })
  expect(drawn('RNSVGSvgViewAndroid')[0]?.props).toMatchObject({ bbWidth: '10', bbHeight: '10' })
})

// With a `tag` the function returns before it looks for an icon, so `image` has no effect here and
// no path may appear.
test('draws raw elements with what the caller gives them', () => {
  render(
    <Svg tag="svg" width={40} height={40} image="icon-check">
      <Svg tag="circle" cx={20} r={16} />
    </Svg>,
  )
  expect(drawn('RNSVGCircle')[0]?.props).toMatchObject({ cx: 20, r: 16 })
  expect(drawn('RNSVGPath')).toEqual([])
})
