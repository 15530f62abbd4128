/**
 * Lists the brand keys, derives their type and names each brand.
 */
export const brandKeys = ['ovra', 'teka', 'pilo', 'vrun'] as const
export type BrandKey = (typeof brandKeys)[number]

export const brandNames: Record<BrandKey, string> = {
  ovra: 'ovrana',
  teka: 'tekamar',
  pilo: 'pilostra',
  vrun: 'vrunela',
}
