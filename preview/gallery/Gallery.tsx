import type { BrandKey } from '../../src/core/brand'
import { ThemeProvider, View } from '../../src/design_kit'
import type { Specimens } from './specimen'

export function Gallery({ names, shown, brands }: GalleryProps) {
  const current = shown.length === 1 ? shown[0]?.name : undefined
  const brand = brands.length === 1 ? `brand=${brands[0]}&` : ''
  return (
    <>
      <nav>
        <a href={`/gallery?${brand}`}>All</a>
        {names.map((name) => (
          <a
            key={name}
            href={`/gallery?${brand}component=${name}`}
            aria-current={name === current || undefined}
          >
            {name}
          </a>
        ))}
      </nav>
      {shown.map(({ name, specimens }) => (
        <section key={name}>
          <h2>{name}</h2>
          <div className="brands">
            {brands.map((key) => (
              <BrandColumn key={key} brand={key} specimens={specimens} />
            ))}
          </div>
        </section>
      ))}
    </>
  )
}
type GalleryProps = {
  names: string[]
  shown: { name: string; specimens: Specimens }[]
  brands: readonly BrandKey[]
}

function BrandColumn({ brand, specimens }: { brand: BrandKey; specimens: Specimens }) {
  return (
    <div className="brand">
      <b>{brand}</b>
      <ThemeProvider theme={{ brand }}>
        {Object.entries(specimens).map(([words, specimen]) => (
          <div key={words} className="specimen">
            <small>{words}</small>
            <View>{specimen}</View>
          </div>
        ))}
      </ThemeProvider>
    </div>
  )
}
