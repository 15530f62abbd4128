/*
 * Picks what stands for a delivery option by its id. Store pickups go to PickUpName, subscriber
 * options become a seal, and the rest get a text from the names table or else their own
 * formattedName.
 */
import type { BrandKey } from '../../core/brand'
import { Link, Text } from '../../design_kit'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { ProductFreightOption } from '../store/entities/freightRecord'
import { showModal } from '../store/page/modal'
import { useConfiguration, useFeature } from '../store/pageHooks'
import { usePageDispatch } from '../store/usePageState'
import { PrimeSeal } from '../shared/PrimeSeal'

/** The name of a delivery option. Options for subscribers show the subscription's seal. */
export function DeliveryName({ option, currency }: DeliveryNameProps) {
  const { freight, brandNick } = useConfiguration()
  const { id = '', formattedName } = option
  if (id === 'KELM' || id === 'KELMPRIME') return <PickUpName option={option} />
  // Checked apart from the other subscriber options because its seal varies by brand.
  if (id === 'EXPRESSPRIME') return <PrimeSeal {...expressSeals[brandNick]} height={20} />
  if (ofSubscribers.includes(id)) return <PrimeSeal {...small} />
  // Falls back to formattedName twice over: when the id isn't in the table, and when the contract
  // has no text for it.
  return <Text>{names[id]?.(freight.contract, currency) ?? formattedName}</Text>
}
type DeliveryNameProps = { option: ProductFreightOption; currency?: string }

const atomico = { image: 'icon-prime-atomico', width: 90 }
/**
 * The Record type demands an entry for each brand, so a new BrandKey won't compile without its
 * seal.
 */
const expressSeals: Record<BrandKey, { image?: string; width: number }> = {
  ovra: { width: 50 },
  teka: atomico,
  pilo: atomico,
  vrun: atomico,
}
const ofSubscribers = ['FASTPRIME', 'CONVENTIONALPRIME', 'SCHEDULEDPRIME', 'LOCKERPRIME']

type Contracts = ProductConfiguration['freight']['contract']
const names: Partial<Record<string, (contract: Contracts, currency?: string) => string | undefined>> = {
  XP: ({ EXPRESS }) => EXPRESS,
  FAST: () => 'Rápida',
  // Only "BRL" gives the domestic name. A missing currency counts as international.
  CONVENTIONAL: ({ INTERNATIONAL, CONVENTIONAL }, currency) =>
    currency === 'BRL' ? CONVENTIONAL : INTERNATIONAL,
}

/** The name of a store pickup, with a link to the stores where they are listed. */
function PickUpName({ option: { id, formattedName } }: { option: ProductFreightOption }) {
  const dispatch = usePageDispatch()
  const { freight } = useConfiguration()
  // With the feature on, both pickup ids show the contract's name as a link, without a seal. With
  // it off, the option's own name is shown, and "KELMPRIME" adds the seal.
  if (useFeature('pickupStoreModal'))
    return (
      <Link underline={false} onPress={() => dispatch(showModal('freight-pickup-store'))}>
        {freight.contract.PICKUP_STORE}
      </Link>
    )
  return (
    <>
      <Text>{formattedName}</Text>
      {id === 'KELMPRIME' && <PrimeSeal {...small} />}
    </>
  )
}

const small = { width: 50, height: 16 }
