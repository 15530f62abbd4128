/*
 * Draws whole sets of icons with their names beneath, so that each set can be looked over at once.
 * One component walks through a set, and a helper works out each icon's width from its view box,
 * which keeps wide logos in proportion at a common height.
 */
import { Svg, Text, View } from '../../../src/design_kit'
import { badgeIcons } from '../../../src/design_kit/icons/badgeIcons'
import { brandIcons } from '../../../src/design_kit/icons/brandIcons'
import { cardIcons } from '../../../src/design_kit/icons/cardIcons'
import { categoryIcons } from '../../../src/design_kit/icons/categoryIcons'
import type { Drawings } from '../../../src/design_kit/icons/Drawing'
import { offeredServiceIcons } from '../../../src/design_kit/icons/offeredServiceIcons'
import { paymentIcons } from '../../../src/design_kit/icons/paymentIcons'
import { productIcons } from '../../../src/design_kit/icons/productIcons'
import { serviceIcons } from '../../../src/design_kit/icons/serviceIcons'
import { signIcons } from '../../../src/design_kit/icons/signIcons'
import type { Specimens } from '../specimen'

/**
 * Icons whose name ends in white get a grey ground, or they would vanish on a light page. The
 * caption loses only the first icon- or service- it contains, since the pattern isn't global.
 */
function Icons({ set }: { set: Drawings }) {
  return (
    <View inline style={{ flexWrap: 'wrap' }}>
      {Object.entries(set).map(([name, { box }]) => (
        <View key={name} style={{ width: 65, height: 62, alignItems: 'center', paddingTop: 4 }}>
          <View style={{ backgroundColor: name.endsWith('white') ? '#8a9099' : undefined }}>
            <Svg image={name} width={widthOf(box)} height={26} />
          </View>
          <Text style={{ fontSize: 8, lineHeight: 10, marginTop: 4 }} textAlign="center">
            {name.replace(/icon-|service-/, '')}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * An icon without a box of its own counts as a square of 24.
 */
function widthOf(box = '0 0 24 24') {
  // The first two numbers, the origin, are skipped. The parts must be separated by single spaces;
  // a comma would give NaN, which the defaults of 1 don't catch, as they stand in only for missing
  // parts.
  const [, , width = 1, height = 1] = box.split(' ').map(Number)
  // Scales to the height of 26 used above: a box of 24 by 24 gives 26, while 100 by 20 would give
  // 130 and is held at 60, within the cell of 65.
  return Math.min(60, (26 * width) / height)
}

export const specimens: Specimens = {
  'signs of the brand': <Icons set={brandIcons.pilo} />,
  'what one can do and is told': <Icons set={signIcons} />,
  'products and delivery': <Icons set={productIcons} />,
  payment: <Icons set={paymentIcons} />,
  'credit cards': <Icons set={cardIcons} />,
  'services for a product': <Icons set={serviceIcons} />,
  'services that are offered with it': <Icons set={offeredServiceIcons} />,
  'rooms, hair and departments': <Icons set={categoryIcons} />,
  'seals and badges': <Icons set={badgeIcons} />,
}
