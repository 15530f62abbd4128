import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { openHomePage } from '../navigation/openers'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { BrandButton } from '../views/BrandButton'
import { PaymentPreviewList } from '../views/summary/PaymentPreviewList'
import { SummaryDrawer } from '../views/summary/SummaryDrawer'
import { SummaryPlaceholder } from '../views/summary/SummaryPlaceholder'
import { SummaryRow } from '../views/summary/SummaryRow'
import { WalletButton } from '../views/summary/WalletButton'
import type { ClassicSummary } from './summaryProps'
import { SummaryRows } from './SummaryRows'

/** The footer of the classic basket: the order's costs, and the button for the next step. */
export function BasketSummary({ summary }: { summary: ClassicSummary }) {
  const [isOpen, setOpen] = useState(false)
  if (summary.isLoading) return <SummaryPlaceholder />
  if (!summary.shouldDisplayFullSummary) return <EmptySummary />
  if (summary.isFailed) return <UnknownSummary onRetry={summary.onRetry} />

  /** The open drawer closes before the checkout covers it. */
  function checkOut() {
    setOpen(false)
    if (isOpen) setTimeout(summary.onProceedToCheckout, 200)
    else summary.onProceedToCheckout()
  }
  return (
    <SummaryDrawer
      isExpandable={summary.isSummaryExpandable}
      isOpen={isOpen}
      onToggle={() => setOpen(!isOpen)}
      second={<PaymentPreviewList previews={summary.previews} />}
      buttons={<SummaryButton summary={summary} checkOut={checkOut} />}
    >
      <SummaryRows summary={summary} />
    </SummaryDrawer>
  )
}

function SummaryButton({ summary, checkOut }: { summary: ClassicSummary; checkOut: () => void }) {
  const { storeId, sellerId, isUserProceedingToCheckout: isLoading } = summary
  const { buy, continue: goOn, payment } = getLocale()
  const { shouldDisplayWalletButton: hasWallet, shouldDisplayAddMoreProductsButton: isTooSmall } = summary
  return (
    <FadeIn visible duration={500}>
      {isTooSmall ? (
        <BrandButton
          secondary
          label={payment.summary.addMoreProducts}
          isLoading={isLoading}
          onPress={() => summary.onProceedToStore(storeId, sellerId)}
        />
      ) : (
        <View style={{ flexDirection: 'row', gap: 10 }}>
          {hasWallet && (
            <View style={half}>
              <WalletButton onPress={summary.onProceedToWallet} />
            </View>
          )}
          <View style={half}>
            <BrandButton label={hasWallet ? buy : goOn} isLoading={isLoading} onPress={checkOut} />
          </View>
        </View>
      )}
    </FadeIn>
  )
}

const half: ViewStyle = { flex: 1 }

/** While the total is unknown, the button to the checkout stays disabled. */
function UnknownSummary({ onRetry }: { onRetry: () => void }) {
  const { continue: goOn, payment } = getLocale()
  return (
    <SummaryDrawer isExpandable={false} buttons={<BrandButton disabled label={goOn} />}>
      <SummaryRow label={payment.summary.unknownTotal} link="tentar novamente" onLink={onRetry} />
    </SummaryDrawer>
  )
}

/** Shown when everything in the cart is sold out. */
function EmptySummary() {
  const { brandColor } = useBasketTheme()
  const { brand = '', payment } = getLocale()
  return (
    <View style={{ padding: 20, paddingBottom: 0, backgroundColor: 'white' }}>
      <FadeIn visible duration={600} delay={1200} rise={40}>
        <BrandButton
          secondary
          label={payment.summary.chooseMoreProducts}
          onPress={() => openHomePage(brand)}
          style={{ borderColor: brandColor }}
          labelStyle={{ color: brandColor }}
        />
      </FadeIn>
    </View>
  )
}
