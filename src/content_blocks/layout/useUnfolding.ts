import { useState } from 'react'
import { LayoutAnimation } from 'react-native'

/** Unfolds and folds a text. The arrow turns at once; the text follows with a soft movement of the page. */
export function useUnfolding() {
  const [turned, setTurned] = useState(false)
  const [unfolded, setUnfolded] = useState(false)
  function toggle() {
    setTurned(!turned)
    setTimeout(() => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
      setUnfolded(!turned)
    }, 50)
  }
  return { turned, unfolded, toggle }
}
