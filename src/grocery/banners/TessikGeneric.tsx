import { useEffect } from 'react'
import { Image, type ImageStyle } from 'react-native'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import type { PublishedComponent, Slot } from './tessikRecords'
import { tessikGet } from './tessikRequests'

/** A place for what editors publish. The grocery draws only one type of it, the single banner. */
export function TessikGeneric({ typeScreen, position }: Slot) {
  const dispatch = useGroceryDispatch()
  const component = useGrocery(({ tessik }) => tessik[typeScreen]?.[position])
  useEffect(() => {
    void dispatch(tessikGet({ typeScreen, position }))
  }, [dispatch, typeScreen, position])
  return component?.type?.toLowerCase() === 'tuk-single-banner' && <TessikSingleBanner {...component} />
}

export const TessikSingleBanner = ({ mobileImage, backgroundColor, height }: PublishedComponent) => (
  <Image
    source={{ uri: mobileImage }}
    resizeMode="contain"
    style={[banner, { height: Number(height) || 0, backgroundColor: backgroundColor || 'transparent' }]}
  />
)

const { borderRadius, spacing } = groceryTheme
const banner: ImageStyle = {
  marginTop: spacing.sm,
  marginHorizontal: spacing.sm,
  borderRadius: borderRadius.default,
}
