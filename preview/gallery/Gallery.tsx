/*
 * Draws the gallery page from the choices it is given. With a brand, the wanted components appear
 * under the theme provider of the chosen release. Without one, there is a frame for each brand,
 * which opens this same page with that brand filled in. The choices are plain links, so changing
 * one loads the page anew and no state is kept here.
 */
import { brandKeys, type BrandKey } from '../../src/core/brand'
import { ThemeProvider } from '../../src/design_kit'
import { ThemeProvider as OlderThemeProvider } from '../../src/design_kit_legacy'
import { Component } from './Component'
import type { Specimens } from './specimen'

/** The kit's components in one brand, or in all four side by side; in the current release or the older one. */
export function Gallery({ files, ...shown }: GalleryProps) {
  // Kept together as `shown`, so that each link can replace one choice and carry the other two
  // along.
  const { component, brand, release } = shown
  const Provider = release === 'older' ? OlderThemeProvider : ThemeProvider
  const names = Object.keys(files)
  // A name that matches no file leaves the list empty, while null or an empty name shows every
  // component.
  const wanted = component ? names.filter((name) => name === component) : names
  return (
    <>
      <nav>
        <p>
          {[null, ...brandKeys].map((key) => (
            <a key={key} href={address({ ...shown, brand: key })} aria-current={key === brand || undefined}>
              {key ?? 'four brands'}
            </a>
          ))}
        </p>
        <p>
          {[null, 'older'].map((key) => (
            <a
              key={key}
              href={address({ ...shown, release: key })}
              aria-current={key === release || undefined}
            >
              {key ?? 'current'} release
            </a>
          ))}
        </p>
        {[null, ...names].map((name) => (
          <a
            key={name}
            href={address({ ...shown, component: name })}
            aria-current={name === component || undefined}
          >
            {name ?? 'All'}
          </a>
        ))}
      </nav>
      {brand ? (
        <Provider theme={{ brand }}>
          {wanted.map((name) => (
            <Component key={name} name={name} load={files[name]!} />
          ))}
        </Provider>
      ) : (
        <div className="brands">
          {brandKeys.map((key) => (
            <figure key={key}>
              <figcaption>{key}</figcaption>
              {/* oxlint-disable-next-line react/iframe-missing-sandbox -- our own page */}
              <iframe title={key} src={address({ ...shown, brand: key })} />
            </figure>
          ))}
        </div>
      )}
    </>
  )
}
type GalleryProps = Shown & {
  /** The specimens of each component, by its name. */
  files: Record<string, () => Promise<Specimens>>
}
/**
 * The keys double as the names of the query parameters, so they must stay the same as those that
 * main.tsx reads.
 */
type Shown = {
  /**
   * Null means all components, just as a null brand means the four side by side.
   */
  component: string | null
  brand: BrandKey | null
  /** "older", or the current one. */
  release: string | null
}

function address(shown: Shown) {
  // Choices that are null or empty are left out of the address and are read back as null. For
  // example, component "Badge", brand null and release "older" give
  // /gallery?component=Badge&release=older.
  const wanted = Object.entries(shown).filter(([, value]) => value)
  return `/gallery?${new URLSearchParams(wanted as [string, string][]).toString()}`
}
