/*
 * Lists the markets of one type under a heading, with their number and a card for each one shown.
 * The section keeps no state: the parent says whether the type stands alone, and the heading and
 * the button only change the chosen type in the store slice. Pressing a card hands its market to
 * the parent.
 */
import { View, type ViewStyle } from 'react-native'
import { pluralize } from '../../core/formats'
import { useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { SvgIcon } from '../ui/SvgIcon'
import { TextButton } from '../ui/TextButton'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { MarketCard } from './MarketCard'
import type { Market, MarketType } from './marketRecords'
import { shownMarkets } from './marketRules'
import { storeActions } from './storeSlice'

/** The markets of one type: a few of them, or all when the type stands alone. */
export function MarketTypeSection({ type, markets, isAlone, onPress }: MarketTypeSectionProps) {
  const dispatch = useGroceryDispatch()
  const { label, description } = type
  // With 5 markets among other types, 3 show and the button reads "ver mais 2". Standing alone,
  // all 5 show, and more is still 2, which keeps the button there as "ver menos". With 3 or fewer
  // there is no button.
  const { shown, more } = shownMarkets(markets, isAlone)
  // Takes a type's id, or 0 to go back to all types.
  const choose = (id: number) => dispatch(storeActions.storeSelectedCurrentType(id))
  // Stands after the hook, since React needs the same hooks to run on every render.
  if (!markets.length) return null
  const title = (
    <Typography role="heading" fontSize="subtitle" fontWeight="bold" color="black">
      {label}
    </Typography>
  )
  return (
    <View style={section}>
      {isAlone ? (
        <TrackedTouchable accessibilityLabel="Voltar para todos" onPress={() => choose(0)} style={back}>
          <SvgIcon icon="ICON_ARROW_LEFT" size={17} />
          {title}
        </TrackedTouchable>
      ) : (
        title
      )}
      <Typography fontSize="label">
        {markets.length} {pluralize('loja', 'lojas', markets.length)}
        {description && ` • ${description}`}
      </Typography>
      {shown.map((market) => (
        <MarketCard key={market.id} market={market} onPress={() => onPress(market)} />
      ))}
      {more > 0 && (
        <TextButton
          text={isAlone ? 'ver menos' : `ver mais ${more}`}
          look={{ fontWeight: 'bold', color: 'primary' }}
          trackData={{ type: 'clickSeeMore', category: label }}
          onPress={() => choose(isAlone ? 0 : type.id)}
          style={{ marginTop: 5 }}
        />
      )}
    </View>
  )
}
type MarketTypeSectionProps = {
  type: MarketType
  /** Those that offer the chosen way: delivery or pick-up. */
  markets: Market[]
  isAlone: boolean
  onPress: (market: Market) => void
}

const { spacing } = groceryTheme
const section: ViewStyle = { marginTop: spacing.md }
/**
 * The minimum height keeps the heading easy to hit, as its icon is only 17 high.
 */
const back: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 }
