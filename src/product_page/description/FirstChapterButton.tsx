import { Button } from '../../design_kit'
import { useProduct } from '../store/productHooks'

/** Opens a book's first chapter, if it is available. */
export function FirstChapterButton({ productId }: { productId: string }) {
  const address = useProduct(productId)?.firstChapter
  if (!address) return null
  return <Button variant="decorative" value="Curtiu? Leia o primeiro capítulo" href={address} style={apart} />
}

const apart = { margin: 10 }
