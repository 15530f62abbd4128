import { brandKeys, type BrandKey } from '../../src/core/brand'
import { ThemeProvider } from '../../src/design_kit'
import { Component } from './Component'
import type { Specimens } from './specimen'

/** Components in one brand, or four phones beside each other with a brand each. */
export function Gallery({ files, component, brand }: GalleryProps) {
  const names = Object.keys(files)
  const shown = component ? names.filter((name) => name === component) : names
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
          {shown.map((name) => (
            <Component key={name} name={name} load={files[name]!} />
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
  /** The specimens of each component, by its name. */
  files: Record<string, () => Promise<Specimens>>
  component: string | null
  brand: BrandKey | null
}

function address(brand: BrandKey | null, component: string | null) {
  const wanted = Object.entries({ brand, component }).filter(([, value]) => value)
  return `/gallery?${new URLSearchParams(wanted as [string, string][]).toString()}`
}
