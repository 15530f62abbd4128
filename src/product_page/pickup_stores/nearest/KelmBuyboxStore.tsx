/*
 * Shows the customer's address and, below it, the outcome of the store search for an offer. One
 * hook runs the search and reports its status, while another reads the chosen store from the page
 * state; the store is drawn only when the status is 'ready' and such a store exists. A failure
 * takes the place of the store but leaves the address row, so the customer can still change the
 * address.
 */
import type { ViewStyle } from 'react-native'
import { openDeeplink } from '../../../core/links'
import { Alert, Loading, Svg, Text, View } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import { useBrand, useCep } from '../../store/pageHooks'
import { usePageState } from '../../store/usePageState'
import { ArrowLinkRow } from '../../shared/ArrowLinkRow'
import { RetryNotice } from '../../shared/RetryNotice'
import { useSettledPress } from '../../shared/useSettledPress'
import { useBuyboxStore } from './useBuyboxStore'
import { DeliveryRulesLink } from './DeliveryRulesLink'
import { NearestStore } from './NearestStore'
import { streetText } from './streetText'
import { useNearestStore } from './useNearestStore'

/**
 * The keys are the search results that another postal code may solve. An outage has no entry
 * because it gets a notice with a retry instead.
 */
const problems = {
  noStores: 'Desculpe, este serviço não está disponível para o seu CEP. Que tal tentar outro CEP?',
  unknownPlace: 'CEP inválido. Dá uma olhada se você digitou certinho ou tente outro CEP.',
}

/** The customer's address and the chain's nearest store, with its times for pickup and delivery. */
export function KelmBuyboxStore({ offer, productId }: { offer?: OfferRecord; productId: string }) {
  // Both hooks run before the early returns, because React needs the same hooks in the same order
  // on every render. They therefore accept a missing offer.
  const { search, retry } = useNearestStore(offer)
  const store = useBuyboxStore(productId, offer)
  if (!offer) return null
  if (search === 'loading')
    return (
      <View inline style={waiting}>
        <Loading size="lg" />
        <Text>buscando loja mais próxima</Text>
      </View>
    )
  // 'ready' does not promise a store: without a postal code the search ends as 'ready' without
  // looking for one, and only the address row appears.
  return (
    <View>
      <AddressRow />
      {search === 'outage' && (
        <RetryNotice onRetry={retry}>Não foi possível buscar as lojas agora.</RetryNotice>
      )}
      {(search === 'noStores' || search === 'unknownPlace') && (
        <Alert variant="warning">{problems[search]}</Alert>
      )}
      {search === 'ready' && store && (
        <>
          <NearestStore store={store} offer={offer} />
          <DeliveryRulesLink store={store} productId={productId} />
        </>
      )}
    </View>
  )
}

/** The customer's address, with a link to change it in the shell. */
function AddressRow() {
  const brand = useBrand()
  const cep = useCep()
  const street = usePageState(({ session }) => session.customer.street)
  // The brand serves as the scheme of the link, so each brand opens its own address.
  const change = useSettledPress(() => void openDeeplink(`${brand}://address-select`))
  return (
    <ArrowLinkRow separator={false} onPress={change}>
      <View inline style={address}>
        <Svg image="icon-map-reference2" width={18} height={18} fill="#666" />
        <Text numberOfLines={1} style={line}>
          {streetText(street, cep)}
        </Text>
      </View>
    </ArrowLinkRow>
  )
}

const waiting: ViewStyle = { alignItems: 'center', justifyContent: 'center', gap: 10, padding: 20 }
const address: ViewStyle = { alignItems: 'center', gap: 8 }
/**
 * Lets a long address shrink to the width left beside the icon, so that it is cut to one line
 * instead of running out of the row.
 */
const line: ViewStyle = { flexShrink: 1 }
