/*
 * Checks the icon set of each brand against the list of icons it lacks. Names in inAllSets must
 * draw for every brand; names that some brand lacks must fail to draw for exactly the brands that
 * list them. An icon counts as drawn when the rendered tree is not null.
 */
import { render, screen } from '@testing-library/react-native'
import { brandKeys } from '../core/brand'
import { Svg, ThemeProvider } from './index'
import { missingIcons } from './missingIcons'

const signs =
  `alert-info alert-warning arrow-carousel arrow-discount attendance-doubt back bank-slip basket brand-card
  brand-card-default breadcrumb check close credit-card doubt down download email heart heart-full image-unavailable ivu
  ivu-symbol ivu-text like minus multiplus not-found plus prime prime-atomico prime-bw prime-white rating-star rating-stars
  right-arrow sad-face search share trash video`.split(/\s+/)
const services =
  `eco-disposal installation-air installation-electronic insurance-theft plan-pet warranty`.split(' ')
/**
 * Each service comes in four forms: "warranty" gives service-warranty, service-warranty-bw,
 * service-warranty-symbol and service-warranty-symbol-bw.
 */
const inAllSets = [
  ...signs.map((name) => `icon-${name}`),
  ...services.flatMap((name) => ['', '-bw', '-symbol', '-symbol-bw'].map((form) => `service-${name}${form}`)),
  ...`app-store ivu rating-star rating-stars sad-face service-revelation service-revelation-bw social-appstore social-appstore2
  social-facebook social-gplay social-gplus social-pinterest social-twitter social-whatsapp`.split(/\s+/),
]
/**
 * The Set keeps a name that several brands lack from being compared twice.
 */
const inSomeSets = [...new Set(Object.values(missingIcons).flat())]

test.each(brandKeys)('%s draws the icons of its set, and no others', (brand) => {
  // Asks in capitals, so the test also holds that the case of a name does not matter.
  const isDrawn = (image: string) => {
    render(
      <ThemeProvider theme={{ brand }}>
        <Svg image={image.toUpperCase()} />
      </ThemeProvider>,
    )
    return screen.toJSON() !== null
  }
  expect(inAllSets.filter((name) => !isDrawn(name))).toEqual([])
  expect(inSomeSets.filter((name) => !isDrawn(name)).toSorted()).toEqual(missingIcons[brand].toSorted())
})
