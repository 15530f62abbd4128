import { render, screen } from '@testing-library/react-native'
import { brandKeys } from '../../core/brand'
import { findIcon } from './findIcon'
import { Svg } from './Svg'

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
  expect(asked.filter((name) => !findIcon(brand, name))).toEqual([])
})

const theme = { brand: 'pilo' } as const
const paths = () => screen.root.findAll(({ type }) => String(type) === 'RNSVGPath')

test('colours an icon by name or value, and draws nothing that it does not know', () => {
  const { rerender } = render(<Svg theme={theme} image="ICON-CHECK" fill="primary" />)
  const colour = () => JSON.stringify(paths()[0]?.props.fill)
  const orange = colour()
  rerender(<Svg theme={theme} image="icon-check" fill="#ff6914" />)
  expect(colour()).toBe(orange)
  rerender(<Svg theme={theme} image="icon-check" fill="yellow" />)
  expect(colour()).not.toBe(orange)
  rerender(<Svg theme={theme} image="toString" />)
  expect(screen.toJSON()).toBeNull()
})

test('turns an icon', () => {
  render(<Svg theme={theme} image="icon-arrow" rotate={270} />)
  expect(screen.root.props.style).toEqual({ transform: [{ rotate: '270deg' }] })
})
