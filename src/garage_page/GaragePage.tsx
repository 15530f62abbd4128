import { Placeholder } from '../brand_views'
import type { HotsiteProps } from '../listing'
import type { Owner } from '../vertical_widgets'
import { GarageContext } from './GarageContext'
import { GarageLoading } from './GarageLoading'
import { HomeGarage } from './HomeGarage'
import { useGarageState } from './useGarageState'
import { HomeHotsite } from './welcome/HomeHotsite'

/** Shows the customer's garage, or the welcome page where it holds nothing. */
export function GaragePage({ owner, configs }: GaragePageProps) {
  const state = useGarageState(owner)
  if (state.screen === 'loading') return <GarageLoading />
  if (state.screen === 'failed') return <Placeholder onRetry={state.start} />
  return (
    <GarageContext value={{ ...state, configs }}>
      {state.screen === 'home' ? <HomeGarage /> : <HomeHotsite />}
    </GarageContext>
  )
}
type GaragePageProps = { owner: Owner; configs: HotsiteProps['screenProps']['configs'] }
