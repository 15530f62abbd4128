import { Button } from '../../design_kit'
import { useProduct } from '../store/productHooks'

/** Opens the first chapter of a book that lets it be read. */
export function FirstChapterButton({ productId }: { productId: string }) {
  const address = useProduct(productId)?.firstChapter
  if (!address) return null
  return <Button variant="decorative" value="Curtiu? Leia o primeiro capítulo" href={address} style={apart} />
}

const apart = { margin: 10 }
