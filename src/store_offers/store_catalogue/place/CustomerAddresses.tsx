/*
 * Shows a spinner while the login is still being settled, then either the customer's addresses or
 * a button to log in. The addresses are loaded with the customer's id and token and drawn as one
 * `PlaceCard` each; the choice itself lies with the parent, which gets the presses and passes
 * `chosen` back. A new address is made in a form of the shell, after which its id is reported and
 * the list is loaded again.
 */
import { View, type ViewStyle } from 'react-native'
import { LoadingSpinner, tellRefusedStep } from '../../../brand_views'
import { CustomerService } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { orElse } from '../../../core/failures'
import { useOpener } from '../../../core/links'
import { useLoad } from '../../../core/loading'
import { currentCustomer, logIn, useLogin } from '../../../core/session'
import { callShell } from '../../../core/shell'
import { Button } from '../../../design_kit'
import { SectionHeader } from '../parts/SectionHeader'
import type { SourceLocation } from '../state/records'
import { addressChoices } from './locations'
import { PlaceCard } from './PlaceCard'

/** The customer's own addresses; a visitor is asked to log in for them. */
export function CustomerAddresses(props: CustomerAddressesProps) {
  const { customerId, waiting } = useLogin((login) => login)
  if (waiting) return <Spinner />
  // The key mounts a new list when the customer changes. The load's own key is the same for
  // everyone, so without this one customer's addresses could stay on show for the next.
  return customerId ? <Addresses {...props} key={customerId} /> : <LoginOffer />
}
type CustomerAddressesProps = {
  featurePath: string
  /** The text of the place that is chosen. */
  chosen?: string
  onChoose: (location: SourceLocation) => void
  onAdd: (addressId: string) => void
}

function Addresses({ featurePath, chosen, onChoose, onAdd }: CustomerAddressesProps) {
  const { state, reload } = useLoad('addresses', async () => {
    // Read inside the load, so a reload asks with the login of that moment.
    const { customerId, token } = await currentCustomer()
    return addressChoices((await new CustomerService(featurePath).getAddresses(customerId, token)).addresses)
  })
  const open = useOpener()
  // Nothing shows as loading meanwhile: the shell may never answer when its form is closed.
  const add = () =>
    void orElse('requestAddressCreation error: ', tellRefusedStep, async () => {
      // The fallback object turns an empty answer of the shell into a missing id, which ends the
      // step without a report or a reload.
      const { addressId } = (await callShell('Navigation', 'requestAddressCreation')) ?? {}
      if (!addressId) return
      onAdd(addressId)
      // The shell's answer carries just the id, so the address itself comes into the list by this
      // reload.
      reload()
    })
  if (state.status === 'loading') return <Spinner />
  // A failure or an empty list hides the section together with its header, and the rest of the
  // screen stays usable. The test of the length is valid here because loading and failure are
  // ruled out before it.
  if (state.status === 'failed' || !state.data.length) return null
  return (
    <>
      <SectionHeader title="use seus endereços cadastrados" onAddAddressPress={() => open({ leave: add })} />
      {state.data.map(({ recipientName, location }) => (
        <PlaceCard
          key={location.addressId}
          name={recipientName}
          text={location.text}
          selected={location.text === chosen}
          onPress={() => onChoose(location)}
        />
      ))}
    </>
  )
}

function LoginOffer() {
  const open = useOpener()
  // A failed login ends in `orElse`, and its result is ignored. Success needs no step here either:
  // `CustomerAddresses` swaps this offer for the list once `useLogin` gives a customer.
  const enter = () => void orElse('requestLogin error: ', false, () => logIn('HOME'))
  return (
    <>
      <SectionHeader title="veja as lojas perto dos seus endereços cadastrados" />
      <Button
        variant="primary"
        size="lg"
        value="login ovrana"
        onPress={() => open({ leave: enter })}
        style={button}
      />
    </>
  )
}

const Spinner = () => (
  <View style={{ height: 120 }}>
    <LoadingSpinner color={BrandManager.colors.primary} />
  </View>
)

const button: ViewStyle = { marginHorizontal: 12 }
