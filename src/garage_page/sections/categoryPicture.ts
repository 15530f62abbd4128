/** The file of a category's picture: "Som Automotivo" is in "categorias-som-automotivo.png". */
export const categoryPicture = (title: string) =>
  `categorias-${title
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .trim()
    .replace(/\s+/g, '-')}.png`
