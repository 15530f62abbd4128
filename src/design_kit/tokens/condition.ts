import { everyBrand, type ByBrand } from './byBrand'

const stamp = (name: string, vrun: string): Condition => ({
  name,
  backgroundColor: { ...everyBrand(''), vrun },
})
type Condition = { name: string; backgroundColor: ByBrand }

/** The conditions in which products are sold; a brand without a colour draws them plain. */
export const condition = {
  NEW: stamp('Novo', '#4D1D78'),
  REWRAPPED: stamp('Reembalado', '#e86898'),
  USED: stamp('Usado', '#8fcb5d'),
  INTERNATIONAL: stamp('Internacional', '#7d99e3'),
}
