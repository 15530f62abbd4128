/*
 * Shows up to three products of the basket and leads back to it. Cart watches for a change of
 * customer and restarts Reminder when one happens; Reminder gets the lines from the device's copy
 * or the server and keeps them current through events and an interval. Product links carry the
 * campaign named in the screen's settings, while the action of the title opens the basket without
 * it.
 */
import { BrandContainer } from '../../../brand_views'
import { BFFService } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { appEvents } from '../../../core/events'
import { useOpener } from '../../../core/links'
import { useNextCustomer } from '../../../core/session'
import { EventManager } from '../../../core/shell'
import { ProductRows } from '../../recommended/ProductRows'
import { campaignOf } from '../campaignOf'
import { refreshInterval, useKeptAnswer } from '../kept/useKeptAnswer'
import type { WidgetProps } from '../kept/WidgetProps'
import { cartCopy } from './cartCopy'

/** Reminds customers of what they left in the basket. */
export function Cart({ copies, ...props }: WidgetProps) {
  // Whoever takes over has a basket of their own.
  const next = useNextCustomer()
  // The new key discards the former customer's lines at once. The copies were read before the
  // change, so they serve just while `next` is undefined; after that the basket has to be found
  // anew.
  return <Reminder {...props} key={next} copies={next === undefined ? copies : undefined} />
}

function Reminder({ configs = {}, style, delay, copies }: WidgetProps) {
  const open = useOpener(configs)
  // Holds all the lines; the cut to three happens when they are drawn.
  const lines = useKeptAnswer({
    copy: cartCopy,
    copies,
    ask: linesInCart,
    interval: refreshInterval(configs.cart_refresh_interval_in_ms),
    // A change of the basket is told by the shell or by the app itself, and either one loads
    // again. A finished order empties the basket, so the lines are forgotten without asking the
    // server.
    follow: ({ load, forget }) => [
      EventManager.addListener('cartDidUpdate', load),
      appEvents.addListener('cartChanged', load),
      EventManager.addListener('didFinishOrder', forget),
    ],
  })
  // Undefined before an answer and empty for an empty basket: both leave no frame behind.
  if (!lines?.length) return null
  const { brand, texts, colors } = BrandManager
  const campaign = campaignOf(configs, 'home_cart_recovery_crmkey')
  return (
    <BrandContainer
      title={texts.abandoned_cart ?? 'você deixou na cesta'}
      actionTitle={actions[brand]}
      onActionPress={() => open({ deeplink: `${brand}://cart` })}
      delay={delay}
      innerContainerType="card"
      style={[style, isOnGrey[brand] && { backgroundColor: colors.lighterGray }]}
    >
      <ProductRows
        cells={lines.slice(0, 3)}
        margin={margins[brand]}
        numberOfLines={3}
        onPress={({ prodId }) => open({ product: prodId }, campaign)}
      />
    </BrandContainer>
  )
}

/**
 * Lines without a prodId are dropped, because a press needs it to open the product. A missing
 * answer or missing lines give undefined.
 */
async function linesInCart() {
  const answer = await new BFFService('cartBanner').fetchCartInfo()
  return answer?.data.orderLines?.filter(({ prodId }) => prodId)
}

const actions: Record<BrandKey, string> = {
  ovra: 'continuar sua compra',
  teka: 'Ver todos',
  pilo: 'Continuar',
  vrun: 'continuar sua compra',
}
/** The room beside the products; on one brand they are cards of their own. */
const margins: Record<BrandKey, number> = { ovra: 24, teka: 0, pilo: 12, vrun: 24 }
const isOnGrey: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
