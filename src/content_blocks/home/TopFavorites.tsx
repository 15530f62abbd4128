/*
 * Shows saved products to a logged-in customer and draws nothing for a visitor. The products come
 * from the device's copy or the server through useKeptAnswer, and ids removed elsewhere in the app
 * are held in a separate list that hides them from whatever answer is current. A press on a
 * product opens it with tracking parameters that carry its place.
 */
import { useState } from 'react'
import { BrandContainer } from '../../brand_views'
import { BFFService } from '../../core/api'
import { BrandManager, type BrandKey } from '../../core/brand'
import { useSavedChanges } from '../../core/favourites'
import { useOpener } from '../../core/links'
import { useLogin } from '../../core/session'
import { EventManager } from '../../core/shell'
import { pfmParams } from '../../core/tracking'
import { ProductRows } from '../recommended/ProductRows'
import { refreshInterval, useKeptAnswer } from './kept/useKeptAnswer'
import { favouritesCopy } from './kept/widgetCopies'
import type { WidgetProps } from './kept/WidgetProps'

/** The customer's saved products that have become cheaper most. */
export function TopFavorites(props: WidgetProps) {
  const { logged, customerId = '' } = useLogin((login) => login)
  // The key starts the inner component anew for another customer, so neither the products nor the
  // removed ids of the former one carry over. A visitor never mounts it, and so nothing is asked.
  return logged ? <FavouritesOf key={customerId} {...props} customerId={customerId} /> : null
}

function FavouritesOf({ configs, style, delay, copies, customerId }: Props) {
  const open = useOpener(configs)
  // Kept apart from the answer, so a product stays hidden even if a later answer still contains
  // it.
  const [removed, setRemoved] = useState<readonly string[]>([])
  // The copy is made for this customerId, which ties what the device keeps to its owner.
  const favourites = useKeptAnswer({
    copy: favouritesCopy(customerId),
    copies,
    ask: () => new BFFService('home').fetchTopFavorites(),
    interval: refreshInterval(configs?.top_favorites_refresh_interval_in_ms),
    // A login reported by the shell loads the list again.
    follow: ({ load }) => [EventManager.addUserLoginListener(load)],
  })
  // What is taken out of the favourites elsewhere leaves at once.
  useSavedChanges((prodId, isSaved) =>
    setRemoved((before) => [...before.filter((one) => one !== prodId), ...(isSaved ? [] : [prodId])]),
  )
  // With '5' in `removed`, product '5' is left out; saving it again takes '5' off that list and it
  // returns, provided the answer has it.
  const shown = favourites?.filter(({ prodId }) => !removed.includes(prodId))
  // Also hides the title and frame once the last product has been taken out.
  if (!shown?.length) return null
  const { brand } = BrandManager
  return (
    <BrandContainer
      title="seus favoritos"
      actionTitle={actions[brand]}
      onActionPress={() => open({ deeplink: `${brand}://favorites` })}
      delay={delay}
      innerContainerType="flat"
      style={style}
    >
      <ProductRows
        cells={shown}
        margin={margins[brand]}
        onPress={({ prodId }, index) =>
          open({
            product: prodId,
            parameters: pfmParams('seus favoritos', 'Home', 'TopFavorites', index, 'Favoritos'),
          })
        }
      />
    </BrandContainer>
  )
}
type Props = WidgetProps & { customerId: string }

/**
 * The Record type makes the compiler ask for a text here when a brand is added.
 */
const actions: Record<BrandKey, string> = {
  ovra: 'ver produtos favoritos',
  teka: 'Ver todos',
  pilo: 'Ver todos',
  vrun: 'ver produtos favoritos',
}
/** The room beside the products; on one brand they are cards of their own. */
const margins: Record<BrandKey, number> = { ovra: 24, teka: 6, pilo: 18, vrun: 24 }
