import type { Variations } from '../../offers'
import { enlistMap } from '../../core/formats'

/** The message for variations that nobody sells: 'A combinação "Cor Azul e Tamanho M" está indisponível no momento.' */
export function unavailableText(selectedVars: Variations) {
  const count = Object.keys(selectedVars).length
  const choice = count ? ` "${enlistMap(selectedVars)}"` : ''
  return `${count > 1 ? 'A combinação' : 'O produto'}${choice} está indisponível no momento.`
}
