/*
 * Draws the day's offers as one long list whose first row, a null put before the items, stands for
 * the countdown. renderItem turns that null into TimeLeft and the other rows into the brand's
 * cell, with an onPress that calls openDeal. Whether the countdown has started is kept in the
 * list's own state, because TimeLeft loses its state with each new mount. The cell, the header and
 * the survey below are chosen by tables keyed by the running brand.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { CircularTimer, NetPromoterScoreWrapper } from '../../../content_blocks'
import { drawPublished, pageOf, type BlockConfigs } from '../../../content_engine'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { Image, LongList } from '../../../design_kit'
import { screenHeight } from '../../../platform/screenSize'
import { DealOfferCell } from './DealOfferCell'
import type { DealItem } from './DealItem'
import type { DailyOffers } from './loadDailyOffers'
import { openDeal } from './openDeal'
import { WowOfferCell } from './WowOfferCell'

/** The offers below their countdown, which stays in sight. */
export function DealProductList({ offers, configs }: DealProductListProps) {
  const { items, component } = offers
  const open = useOpener(configs)
  const Cell = isWow[BrandManager.brand] ? WowOfferCell : DealOfferCell

  // False for the first TimeLeft, true from its mount on; nothing here sets it back, so later
  // mounts start with isFilled true.
  const [isCounting, setCounting] = useState(false)
  function renderItem({ item, index }: { item: DealItem | null; index: number }) {
    if (!item) {
      const start = () => setCounting(true)
      return <TimeLeft end={component.timeLeft} configs={configs} isFilled={isCounting} onStart={start} />
    }
    const { cell, type, header } = item
    // An item without a cell draws nothing but still counts as a row, so the indexes of the offers
    // after it stay as they are.
    if (!cell) return null
    // The null row shifts the offers by one: the first has index 1 here, goes to openDeal as 0,
    // and is counted there as position 1.
    return (
      <Cell
        product={cell}
        featuredOfferType={type}
        featuredOfferText={header}
        component={component}
        style={row}
        onPress={() => openDeal(open, cell, index - 1)}
      />
    )
  }
  // The row pinned by stickyHeaderIndices is the null at index 0, so moving the countdown means
  // changing the data, that index and the index - 1 above together. Keys are positions, so two
  // offers with the same product don't clash.
  return (
    <LongList
      style={{ backgroundColor: ground }}
      data={[null, ...items]}
      renderItem={renderItem}
      keyExtractor={(_item, index) => String(index)}
      getItemType={(item) => (item ? 'offer' : 'countdown')}
      stickyHeaderIndices={[0]}
      ListHeaderComponent={headers[BrandManager.brand]({ offers, configs })}
      ListFooterComponent={
        hasSurvey[BrandManager.brand] ? <NetPromoterScoreWrapper screen="DEAL" style={survey} /> : null
      }
    />
  )
}
type DealProductListProps = { offers: DailyOffers; configs?: BlockConfigs }

const headers: Record<BrandKey, (props: DealProductListProps) => React.ReactElement | null> = {
  // The banner's box takes a tenth of the screen, 80 of 800, and keeps that height when there is
  // no banner.
  ovra: ({ offers }) => {
    const height = screenHeight() / 10
    return (
      <View style={{ height, marginVertical: 10 }}>
        {offers.component.banner && <Image src={offers.component.banner} height={height} />}
      </View>
    )
  },
  teka: ({ offers: { timer }, configs }) =>
    timer ? drawPublished(timer, pageOf({ publicationData: timer, configs })) : null,
  pilo: () => null,
  vrun: () => null,
}

/** The list mounts it anew each time it sticks to the top; its rings animate only the first time. */
function TimeLeft({ end, configs, isFilled, onStart }: TimeLeftProps) {
  // The effect below has no dependencies and runs once per mount; the effect event lets it call
  // the onStart of the latest render all the same.
  const start = useEffectEvent(onStart)
  useEffect(() => start(), [])
  return (
    <View style={{ minHeight: 20 }}>
      {end && (
        <CircularTimer
          componentData={{ finalDate: end }}
          configs={configs}
          margins={{ horizontal: 0, bottom: 10 }}
          itemMargin={5}
          isFilled={isFilled}
          backgroundColor={ground}
        />
      )}
    </View>
  )
}
type TimeLeftProps = { end?: string; configs?: BlockConfigs; isFilled: boolean; onStart: () => void }

/**
 * Shared by the list and the timer, so that the pinned countdown has the same ground as the rows
 * that scroll beneath it.
 */
const ground = '#ebeef0'
const row: ViewStyle = { marginHorizontal: 13, marginBottom: 20, minHeight: 200 }
const survey: ViewStyle = { backgroundColor: 'white', marginBottom: 20, marginHorizontal: 12 }
const hasSurvey: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
const isWow: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
