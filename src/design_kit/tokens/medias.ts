/** The window widths from which a wider layout applies, in px. */
export const medias = { xxs: 320, xs: 480, sm: 768, md: 1025, lg: 1280, xl: 1360 }
export type Breakpoint = keyof typeof medias

export const allMedias = ['xxs', 'xs', 'sm', 'md', 'lg', 'xl'] as const

/** The width of a breakpoint; a name outside the six counts as "sm". */
export const getMedia = (name: string) => medias[name as Breakpoint] ?? medias.sm
