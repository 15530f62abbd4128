/*
 * Places a dot on a picture by the percentages in the published item and keeps the state of the
 * dialog it opens. From the dialog two ways lead on: the offer opens the product through the
 * opener, and the footer, shown if the item has a link, hands the item to onPress. Both close the
 * dialog first and open their page after a delay. The product is logged when the pin mounts.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { CardFooterAction } from '../../../brand_views'
import { FadeTransition, textsOf, type BlockConfigs, type PublishedItem } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { useOpener } from '../../../core/links'
import { adobeProductParam, logAnalyticsActionEvent } from '../../../core/tracking'
import { Image, Modal, Svg, Text, Touchable } from '../../../design_kit'
import { osName } from '../../../platform/os'
import { raised } from '../../../platform/raised'

/** A dot on a picture that opens a dialog with the product at that place. */
export function ProductPin({ product, item, configs, department = '', onPress }: ProductPinProps) {
  const { left, bottom, link } = textsOf(item)
  const { prodId, name, image, price } = product
  const openTarget = useOpener(configs)
  const [open, setOpen] = useState(false)

  // An effect event reads the current product, configs and department when called, so they needn't
  // be dependencies of the effect below, where a change in them would log again.
  const logProduct = useEffectEvent(() => {
    const data = { '&&products': adobeProductParam(product) }
    logAnalyticsActionEvent(configs?.brand, department, 'modal', data)
  })
  // Logs as the dot appears, not as the dialog opens. ProductPinModal keys the pin by prodId, so
  // another product mounts a new pin and is logged in turn.
  useEffect(() => logProduct(), [])

  /** Closes the dialog before the next page covers this one, which takes longer on an iPhone. */
  function leaveFor(openPage: () => void) {
    setOpen(false)
    setTimeout(openPage, osName === 'ios' ? 500 : 200)
  }
  return (
    <View style={[spot, { left: percent(left, 4, 88), bottom: percent(bottom, 5, 85) }]}>
      <FadeTransition>
        <Touchable accessibilityLabel={name} onPress={() => setOpen(true)} style={dot}>
          <Svg image="icon-alert-info" width={16} height={16} fill="primary" />
        </Touchable>
      </FadeTransition>
      <Modal aria-label={name} dialog="box" visible={open} onHide={() => setOpen(false)}>
        <Touchable onPress={() => leaveFor(() => openTarget({ product: prodId }))} style={offer}>
          <Image src={image} style={{ maxWidth: 200, marginBottom: 10 }} />
          <Text color="dark" numberOfLines={2} textAlign="center">
            {name}
          </Text>
          <Text color="dark" strong style={{ fontSize: 18 }}>
            {price}
          </Text>
        </Touchable>
        {link && (
          <CardFooterAction title="ver outros modelos" onPress={() => leaveFor(() => onPress?.(item))} />
        )}
      </Modal>
    </View>
  )
}
export type ProductPinProps = {
  product: ProductCellRecord
  /**
   * Gives the place of the dot and the link to more models; the product's own data come from
   * product.
   */
  item: PublishedItem
  configs?: BlockConfigs
  department?: string
  /** Opens the page of more such products. */
  onPress?: (pin: PublishedItem) => void
}

/**
 * Text that is missing or isn't a number counts as 0, then the limits apply: for left, '40' stays
 * 40%, '95' becomes 88% and undefined becomes 4%. Texts must be bare numbers, since '40%' isn't
 * one and ends at the least value.
 */
const percent = (value: unknown, least: number, most: number) =>
  `${Math.min(Math.max(Number(value) || 0, least), most)}%` as const

/**
 * Holds the lower left corner of the dot, so the upper limits must leave room for its 26 points:
 * on a picture 300 wide, 88% leaves 36.
 */
const spot: ViewStyle = { position: 'absolute' }
const dot: ViewStyle = {
  width: 26,
  height: 26,
  borderRadius: 13,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
  ...raised(2),
}
const offer: ViewStyle = { alignItems: 'center', padding: 20 }
