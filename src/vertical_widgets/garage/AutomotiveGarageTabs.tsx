import { Text, View } from '../../design_kit'
import { vehicleName, type Owner } from '../vehicles/vehicle'
import { AutomotiveModal } from './AutomotiveModal'
import { CompatibleCategoryTabs, GarageTabsLoading, type PartsPress } from './CompatibleCategoryTabs'
import { GarageLink } from './GarageLink'
import { GarageNotice } from './GarageNotice'
import { GarageSelect } from './GarageSelect'
import { GarageTabsEmptyState } from './GarageTabsEmptyState'
import { MissingVehicles } from './MissingVehicles'
import { amber, green, RoundMark } from './RoundMark'
import { hasVehicles } from './useGarage'
import { useGarageTabs } from './useGarageTabs'
import type { GarageHost } from './useMiniGarage'
import { isKnown } from './useOwner'

/** The customer's garage as a block of a page: what the shop has for the chosen vehicle, by category. */
export function AutomotiveGarageTabs(props: GarageTabsProps) {
  const { credentials, fipeCode, handlePress, onPressSeeCompatibility, onPressGoToGarage } = props
  const tabs = useGarageTabs(credentials, fipeCode, onPressSeeCompatibility)
  const { vehicles, instead, setInstead, dialog } = tabs
  const { garage, owner } = vehicles
  if (!garage)
    return (
      <View style={{ padding: 12 }}>
        {vehicles.hasFailed ? <MissingVehicles vehicles={vehicles} /> : <GarageTabsLoading />}
      </View>
    )
  if (instead === 'form' || !hasVehicles(garage))
    return (
      <GarageTabsEmptyState
        vehicles={vehicles}
        onLogin={isKnown(owner) ? undefined : tabs.logIn}
        onSubmit={tabs.consult}
        onBack={hasVehicles(garage) ? () => setInstead(undefined) : undefined}
      />
    )
  const { selected } = garage
  const showVehicles = () => {
    setInstead(undefined)
    vehicles.hideNotice()
    dialog.show('vehicles')
  }
  return (
    <View>
      <View style={{ paddingHorizontal: 12 }}>
        <View inline style={{ alignItems: 'center', columnGap: 10, minHeight: 54 }}>
          {instead === 'warning' ? (
            <RoundMark icon="icon-alert-warning" color={amber} />
          ) : (
            <RoundMark icon="icon-check" color={green} />
          )}
          <Text size="xs" style={{ flex: 1 }}>
            {instead === 'warning' ? (
              underConstruction
            ) : (
              <>
                <Text strong>compatíveis</Text> com {vehicleName(selected)}
              </>
            )}
          </Text>
        </View>
        <GarageLink onPress={showVehicles}>consultar outro veículo</GarageLink>
        <GarageLink onPress={onPressGoToGarage}>garagem</GarageLink>
      </View>
      {selected && !instead && (
        <CompatibleCategoryTabs
          vehicle={selected}
          handlePress={handlePress}
          onPressGoToGarage={onPressGoToGarage}
        />
      )}
      <AutomotiveModal visible={Boolean(dialog.open)} onHide={dialog.hide}>
        <MissingVehicles vehicles={vehicles} />
        <GarageSelect
          garage={garage}
          onChoose={tabs.choose}
          onRemove={tabs.remove}
          onSave={vehicles.save}
          onNewVehicle={() => {
            setInstead('form')
            dialog.hide()
          }}
        />
        <GarageNotice kind={vehicles.notice} onHide={vehicles.hideNotice} />
      </AutomotiveModal>
    </View>
  )
}
export type GarageTabsProps = {
  credentials?: Owner
  /** The vehicle that the customer chose last for the page, here or elsewhere on it. */
  fipeCode?: string
  /** Opens what was pressed: a product, or the page of a category. */
  handlePress: PartsPress
  onPressSeeCompatibility: GarageHost['onPressSeeCompatibility']
  onPressGoToGarage: () => void
}

const underConstruction =
  'oops, a garagem ainda está em construção, em breve saberemos quais produtos combinam com o seu veículo'
