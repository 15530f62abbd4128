/*
 * Shows the garage in the states a customer may meet, alone and within a page. A helper supplies
 * the usual props and each example overrides a few; the handler for compatibility is a promise
 * that resolves when the product fits and rejects when it doesn't. The last example takes its
 * customer id from the play states, to show the page without saved vehicles.
 */
import { vehicles } from '../../../backends/catalogue/vehicles'
import {
  AutomotiveGarage,
  AutomotiveGarageTabs,
  type AutomotiveGarageProps,
} from '../../../src/vertical_widgets'
import { failing } from '../playStates'
import type { Specimens } from '../specimen'

const ana = { id: '7001', token: 'segredo-da-ana' }
const nothing = () => undefined
const fits = () => Promise.resolve()
/**
 * The outer call fixes the error type and the inner function is the handler. The promise is made
 * only when the handler runs, so no rejection exists before someone can catch it. Called without
 * an argument, it leaves errorType undefined.
 */
const misfit = (errorType?: string) => () =>
  Promise.reject(Object.assign(new Error('Não serve'), { errorType }))

/** The garage, with the first vehicle that Ana saved. */
const garage = (props: Partial<AutomotiveGarageProps>) => (
  <AutomotiveGarage
    credentials={ana}
    fipeCode={vehicles[2]?.fipeCode}
    onPressSeeCompatibility={fits}
    showMeasurement
    {...props}
  />
)

/**
 * An explicit undefined still overrides the helper's default, because the props are spread last.
 * That is how the first two examples lose their vehicle.
 */
export const specimens: Specimens = {
  'invites to choose a vehicle': garage({ fipeCode: undefined, hasSelectedVehicle: false }),
  'invites in one line, and saves what is named': garage({
    credentials: undefined,
    fipeCode: undefined,
    hasSelectedVehicle: false,
    isBrief: true,
    saveOption: true,
  }),
  'a listing of what fits': garage({}),
  'a product that doesn’t fit': garage({ contextName: 'product', onPressSeeCompatibility: misfit() }),
  'a product that can’t be judged yet': garage({
    contextName: 'product',
    onPressSeeCompatibility: misfit('incompatibleWarning'),
  }),
  'products for any vehicle': garage({ genericCategory: true }),
  'within a page': (
    <AutomotiveGarageTabs
      credentials={ana}
      handlePress={nothing}
      onPressSeeCompatibility={fits}
      onPressGoToGarage={nothing}
    />
  ),
  'within a page, without what the customer saved': (
    <AutomotiveGarageTabs
      credentials={{ id: failing, token: 'x' }}
      handlePress={nothing}
      onPressSeeCompatibility={fits}
      onPressGoToGarage={nothing}
    />
  ),
}
