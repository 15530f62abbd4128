/*
 * Draws a card with a store's name and a shortened description, then a row for each of its three
 * texts. Rows and pages both come from `texts`: pressing a row puts its title into `open`, and the
 * Navigation with that title is visible until `onHide` clears it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { Navigation, Text } from '../../../design_kit'
import type { SellerPolicy } from './SellerDialog'
import { SellerHeading } from './SellerHeading'
import { StoreInfoLinkRow } from './StoreInfoLinkRow'

/** A seller's own store within the store, with its texts a press away. */
export function StoreInStoreInfo(props: StoreInStoreInfoProps) {
  const { brand = BrandManager.brand, name, description, policy } = props
  // One title stands for all the pages, so two can't be open at once; undefined means that all are
  // closed.
  const [open, setOpen] = useState<string>()
  // The titles are React keys and also the values of `open`, so they must differ from each other.
  const texts = [
    { title: 'sobre a loja', text: description },
    { title: 'políticas de entrega', text: policy?.delivery },
    { title: 'políticas de devolução', text: policy?.exchange },
  ]
  return (
    <View style={{ marginVertical: 12, marginHorizontal: margins[brand] }}>
      <BrandContainer title={name} innerContainerType="card" cardElevated>
        <View style={{ padding: 24 }}>
          <Text numberOfLines={10}>{description}</Text>
        </View>
        {texts.map(({ title }, index) => (
          <StoreInfoLinkRow
            key={title}
            title={title}
            onPress={() => setOpen(title)}
            isFooter={index === texts.length - 1}
          />
        ))}
      </BrandContainer>
      {texts.map(({ title, text }) => (
        <Navigation
          key={title}
          title={name}
          visible={open === title}
          onHide={() => setOpen(undefined)}
          spacing={null}
        >
          <View style={{ padding: 24, backgroundColor: 'white' }}>
            <SellerHeading>{title}</SellerHeading>
            <Text>{text}</Text>
          </View>
        </Navigation>
      ))}
    </View>
  )
}
type StoreInStoreInfoProps = {
  brand?: BrandKey
  name?: string
  description?: string
  policy?: SellerPolicy | null
}
/**
 * As a Record over BrandKey it has to name each brand, so a new one doesn't compile until it has a
 * margin here.
 */
const margins: Record<BrandKey, number> = { ovra: 0, teka: 12, pilo: 12, vrun: 12 }
