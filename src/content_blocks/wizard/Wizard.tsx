import type { BlockProps } from '../../content_engine'
import { readWizard } from './readWizard'
import { WizardSteps } from './WizardSteps'

/** Questions whose answers lead to one of several results. One without blocks has nothing to ask. */
export function Wizard(props: BlockProps) {
  const wizard = readWizard(props.componentData)
  return wizard.byId.size ? <WizardSteps {...props} wizard={wizard} /> : null
}
