type Columns = Record<'xs' | 'sm' | 'md' | 'lg', number>

/** How many of a row's 12 columns a published block takes, by the screen's width. */
export const gridSizes: Readonly<Record<string, Columns>> = {
  Pequeno: { xs: 3, sm: 3, md: 2, lg: 2 },
  Médio: { xs: 6, sm: 4, md: 3, lg: 3 },
  Grande: { xs: 6, sm: 4, md: 4, lg: 4 },
  Gigante: { xs: 12, sm: 12, md: 6, lg: 6 },
}

const videoSizes = new Map([
  ['EXTRASMALL', { width: 560, height: 340 }],
  ['SMALL', { width: 640, height: 385 }],
  ['MEDIUM', { width: 853, height: 505 }],
  ['LARGE', { width: 1280, height: 745 }],
])
export const getVideoDimensions = (size: string) => videoSizes.get(size)

export const getYoutubeVideoId = (url: string) => /v=([\w-]+)/.exec(url)?.[1] ?? null
