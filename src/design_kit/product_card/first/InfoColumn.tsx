/*
 * Chooses between three states of the card's text column: grey bars while loading, the full offer
 * when in stock, and a message when not. The whole card is handed down, and each line picks its
 * own fields and mostly decides for itself what to draw. What a brand shows comes from brandRules,
 * cardRules and the theme's looks together, so a line can be missing although the card carries its
 * data.
 */
import { View, type ViewStyle } from 'react-native'
import { Text } from '../../primitives/Text'
import { Title } from '../../text/Title'
import { useTheme } from '../../theme/theme'
import { cardRules } from '../cardRules'
import { BrandCardLine } from '../parts/BrandCardLine'
import { IconInfoLine } from '../parts/IconInfoLine'
import { InternationalSeal } from '../parts/InternationalSeal'
import { OfferPrimeSeal } from '../parts/OfferPrimeSeal'
import { SkeletonBars } from '../parts/SkeletonBars'
import { UnavailableMessage } from '../parts/UnavailableMessage'
import { WalletLine } from '../parts/WalletLine'
import type { CardProps } from '../ProductCardProps'
import { Badges, RatingRow } from './Badges'
import { brandRules } from './brandRules'
import { PickupSeal } from './PickupSeal'
import { InstallmentLine, PriceRow, ProductInfoLine } from './prices'

/** The card's texts: the name, then the prices and everything that speaks for the offer. */
export function InfoColumn(card: CardProps) {
  const { name, subtitle, variant, size, isLoading, inStock, outOfStockMessage, themeText } = card
  // Loading is tested before stock, so a card that still loads never shows the sold-out message.
  if (isLoading) {
    return (
      <View style={full}>
        <SkeletonBars />
      </View>
    )
  }
  // In a horizontal card the picture takes 34% and a right margin of 15. With 66% here the two
  // widths already make 100%, so flexShrink lets this column give up the 15 points instead of
  // running over the edge.
  return (
    <View style={variant === 'horizontal' ? { width: size === 'md' ? '66%' : '65%', flexShrink: 1 } : full}>
      <Title
        variant="card"
        spacing={null}
        style={[!subtitle && { marginBottom: 5 }, themeText === 'light' && { color: 'white' }]}
      >
        {name}
      </Title>
      {subtitle && (
        <Text size="xs" strong>
          {subtitle}
        </Text>
      )}
      {inStock ? <OfferLines {...card} /> : <UnavailableMessage>{outOfStockMessage}</UnavailableMessage>}
    </View>
  )
}

function OfferLines(card: CardProps) {
  const { pickupStore, ivu, internationalStamp, offerPrime, brandCardInstallment, iconInfo } = card
  const { brand, looks } = useTheme()
  // These flags only permit a line; the card must bring the matching field too. For vrun an
  // internationalStamp draws no seal here, while for ovra it does.
  const { badgesBelow, showsPickup, showsInternational, offerSealHeight } = brandRules[brand]
  // Depends on the card's pickupStore and the theme's look, not on showsPickup, so hiding the
  // offer seal and drawing the pickup seal are two separate choices.
  const hidesOffer = pickupStore && looks.productCard.pickupHidesOffer
  return (
    <>
      <RatingRow {...card} />
      {badgesBelow && <Badges {...card} inline />}
      <ProductInfoLine {...card} />
      <PriceRow {...card} />
      <InstallmentLine {...card} />
      {pickupStore && showsPickup && <PickupSeal />}
      {ivu && <WalletLine {...card} iconSize={15} />}
      {internationalStamp && showsInternational && <InternationalSeal />}
      {offerPrime && cardRules[brand].showsOfferPrime && !hidesOffer && (
        <OfferPrimeSeal height={offerSealHeight} gap="xxs" />
      )}
      {brandCardInstallment && <BrandCardLine>{brandCardInstallment}</BrandCardLine>}
      {iconInfo && <IconInfoLine iconInfo={iconInfo} />}
    </>
  )
}

const full: ViewStyle = { width: '100%' }
