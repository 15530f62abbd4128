/*
 * Draws a badge on a background strip for offers that `isSuperCashback` accepts, with a button
 * that opens an explanation. The product's main offer and the "page-config" component of its
 * composition decide whether the badge shows. The state kept here is whether the explanation is
 * open: the button sets it, the modal's `onHide` clears it, and the modal's content comes from a
 * publication slot.
 */
import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import { Modal, Svg, Text, Touchable, View } from '../../design_kit'
import { useBrand } from '../store/pageHooks'
import { useComposition, useMainOffer } from '../store/productHooks'
import { PublicationSlot } from '../publications/PublicationSlot'
import { isSuperCashback } from './isSuperCashback'

/** Highlights an offer with high cashback. */
export function SuperCashbackBadge({ productId }: { productId: string }) {
  const brand = useBrand()
  const [isExplained, setIsExplained] = useState(false)
  const { offer } = useMainOffer(productId)
  const pageConfig = useComposition(productId)?.components?.['page-config']
  // Without a page configuration, or with an empty one, the check fails and nothing shows. The
  // return follows the hooks, whose order must not change between renders.
  if (!isSuperCashback(offer, pageConfig)) return null
  return (
    <View style={around}>
      <View style={strip}>
        <Svg image="super-cashback-background" width={320} height={40} />
        <View inline style={row}>
          <Svg image="icon-ivu-symbol-white" width={24} height={20} />
          <Text color="white">
            {leads[brand]}
            <Text color="white" strong>
              SUPER CASHBACK
            </Text>
          </Text>
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Como funciona o super cashback"
            hitSlop={{ top: 13, bottom: 13, left: 13, right: 13 }}
            onPress={() => setIsExplained(true)}
          >
            <Svg image="icon-attendance-doubt" width={18} height={18} fill="white" />
          </Touchable>
        </View>
      </View>
      <Modal aria-label="Super cashback" visible={isExplained} onHide={() => setIsExplained(false)}>
        <PublicationSlot productId={productId} position="modal-ivu" />
      </Modal>
    </View>
  )
}

const lead = 'Oferta com '
/**
 * Typed over `BrandKey`, so a new brand doesn't compile until it has an entry here.
 */
const leads: Record<BrandKey, string> = { ovra: '', teka: lead, pilo: lead, vrun: lead }

const around: ViewStyle = { alignItems: 'center', paddingHorizontal: 15 }
/**
 * Narrows where less than 320 is available, and clips the background to the rounded corners.
 */
const strip: ViewStyle = { width: 320, maxWidth: '100%', height: 40, borderRadius: 6, overflow: 'hidden' }
/**
 * Lies over the background image and fills the strip, so that the text is centred on it.
 */
const row: ViewStyle = {
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
}
