/*
 * Draws one section of the gallery and puts off loading its specimens until the section is within
 * 600 pixels of the visible area. Until they arrive, only the heading is there, and the section
 * has the class "waiting".
 */
import { useEffect, useRef, useState } from 'react'
import { View } from '../../src/design_kit'
import type { Specimens } from './specimen'

/** A component's specimens, loaded and drawn when the page is scrolled near them. */
export function Component({ name, load }: { name: string; load: () => Promise<Specimens> }) {
  const section = useRef<HTMLElement>(null)
  const [specimens, setSpecimens] = useState<Specimens>()
  useEffect(() => {
    const watch = new IntersectionObserver(
      ([seen]) => {
        if (!seen?.isIntersecting) return
        // The first sighting is enough: scrolling away and back must not load again.
        watch.disconnect()
        void load().then(setSpecimens)
      },
      { rootMargin: '600px' },
    )
    watch.observe(section.current!)
    // The effect also restarts when `load` changes, so callers should pass the same function on
    // each render.
    return () => watch.disconnect()
  }, [load])

  return (
    <section ref={section} className={specimens ? undefined : 'waiting'}>
      <h2>{name}</h2>
      {Object.entries(specimens ?? {}).map(([words, specimen]) => (
        <div key={words} className="specimen">
          <small>{words}</small>
          <View>{specimen}</View>
        </div>
      ))}
    </section>
  )
}
