import { Alert } from '../../../design_kit'
import type { Variations } from '../../../offers'
import { enlistMap } from '../../core/text/enlist'

/** Says that nobody sells what is chosen. */
export function UnavailableChoice({ selectedVars }: { selectedVars: Variations }) {
  const count = Object.keys(selectedVars).length
  const choice = count ? ` "${enlistMap(selectedVars)}"` : ''
  return (
    <Alert variant="warning">
      {`${count > 1 ? 'A combinação' : 'O produto'}${choice} está indisponível no momento.`}
    </Alert>
  )
}
