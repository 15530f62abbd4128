import { brandKeys, type BrandKey } from '../../src/core/brand'
import { ThemeProvider, View } from '../../src/design_kit'
import type { Specimens } from './specimen'

/** Components in one brand, or four phones beside each other with a brand each. */
export function Gallery({ names, component, brand, shown }: GalleryProps) {
  return (
    <>
      <nav>
        <p>
          {[null, ...brandKeys].map((key) => (
            <a key={key} href={address(key, component)} aria-current={key === brand || undefined}>
              {key ?? 'four brands'}
            </a>
          ))}
        </p>
        {[null, ...names].map((name) => (
          <a key={name} href={address(brand, name)} aria-current={name === component || undefined}>
            {name ?? 'All'}
          </a>
        ))}
      </nav>
      {brand ? (
        <ThemeProvider theme={{ brand }}>
          {shown.map((part) => (
            <Component key={part.name} {...part} />
          ))}
        </ThemeProvider>
      ) : (
        <div className="brands">
          {brandKeys.map((key) => (
            // oxlint-disable-next-line react/iframe-missing-sandbox -- our own page
            <iframe key={key} title={key} src={address(key, component)} />
          ))}
        </div>
      )}
    </>
  )
}
type GalleryProps = {
  names: string[]
  component: string | null
  brand: BrandKey | null
  shown: Shown[]
}
type Shown = { name: string; specimens: Specimens }

function Component({ name, specimens }: Shown) {
  return (
    <section>
      <h2>{name}</h2>
      {Object.entries(specimens).map(([words, specimen]) => (
        <div key={words} className="specimen">
          <small>{words}</small>
          <View>{specimen}</View>
        </div>
      ))}
    </section>
  )
}

function address(brand: BrandKey | null, component: string | null) {
  const wanted = Object.entries({ brand, component }).filter(([, value]) => value)
  return `/gallery?${new URLSearchParams(wanted as [string, string][]).toString()}`
}
