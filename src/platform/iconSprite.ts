/** Adds a file of icons to the page that the app is drawn on. A phone has none. */
export async function addIconSprite(_address: string, _className?: string) {
  throw new Error('sem página para os ícones')
}
