/*
 * Offers the sample products and the product page's switches, and turns the choice into the props
 * that the page is opened with. The parent holds the opening; each press hands it a whole new one
 * through onChange.
 */
import { sampleProducts, type SampleKind } from '../../backends/catalogue/samples'
import { features } from '../../src/product_page/config/features'
import { Choices } from './Choices'

/** What the product page is opened with. */
type ProductOpening = {
  kind: SampleKind
  /** The switches whose values differ from the page's defaults. */
  feature: Record<string, string>
}

export const plainProduct: ProductOpening = { kind: 'plain', feature: {} }

export const productProperties = ({ kind, feature }: ProductOpening) => ({
  id: sampleProducts[kind],
  configs: { feature },
})

/** The choice of a sample product, and the switches of its page. */
export function ProductSetup({ opening, onChange }: ProductSetupProps) {
  const { kind, feature } = opening
  // An override wins over the page's default, which is turned into text to compare alike: true
  // becomes 'true'.
  const valueOf = (name: string) => feature[name] ?? String(features[name])
  // A switch pressed twice keeps its override, even though that equals the default again. Anything
  // other than 'true' counts as off.
  const toggle = (name: string) =>
    onChange({ kind, feature: { ...feature, [name]: valueOf(name) === 'true' ? 'false' : 'true' } })
  return (
    <>
      <Choices
        title="Product"
        values={Object.keys(sampleProducts) as SampleKind[]}
        chosen={kind}
        onChoose={(next) => onChange({ kind: next, feature })}
      />
      <h2>Switches of its page</h2>
      <div className="choices">
        {Object.keys(features).map((name) => (
          <button key={name} aria-pressed={valueOf(name) === 'true'} onClick={() => toggle(name)}>
            {name}
          </button>
        ))}
      </div>
    </>
  )
}
type ProductSetupProps = { opening: ProductOpening; onChange: (opening: ProductOpening) => void }
