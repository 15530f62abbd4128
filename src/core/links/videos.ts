import { address, readQuery, withQuery } from '../../platform/address'

/** Where the outside video service shows its player and its still pictures. */
export const videoServer = { pages: 'https://www.youtube.com', pictures: 'https://img.youtube.com' }
const shortHost = 'youtu.be'

/** A video, or a place in a playlist that counts from 1. */
export type VideoParams = { videoId: string | null; playlistId: string | null; index: string | null }
type Link = string | null | undefined

/** What a link to the video service names; nothing where it names neither a video nor a playlist. */
export function getVideoParams(link: Link, firstPosition: string | null = '1'): VideoParams | undefined {
  const [, short] = link?.split(`//${shortHost}/`) ?? []
  if (short) return { videoId: short, playlistId: null, index: null }
  const query = readQuery(link ?? '')
  const read = (name: string) => query.find(([key]) => key === name)?.[1] || null
  const [videoId, playlistId] = [read('v'), read('list')]
  return videoId || playlistId ? { videoId, playlistId, index: read('index') ?? firstPosition } : undefined
}

/** A video's id alone: in a short link a query may follow it. */
export const cleanVideoId = (videoId: Link) => videoId?.replace(/[?&#].*/s, '') ?? ''

/** The page that plays what a link names. */
export function getYoutubeUrl(link: Link, { pages } = videoServer) {
  const params = getVideoParams(link)
  if (!params) return undefined
  const { videoId, playlistId: list, index } = params
  const look = { modestbranding: 1, showinfo: 0 }
  if (list) return withQuery(`${pages}/embed/videoseries`, { list, index, ...look })
  return withQuery(pages + address`/embed/${cleanVideoId(videoId)}`, look)
}

const qualities = {
  default: 'default',
  high: 'hqdefault',
  medium: 'mqdefault',
  standard: 'sddefault',
  maximum: 'maxresdefault',
}
export type StillQuality = keyof typeof qualities

/** The address of a video's still picture. */
export const getVideoStill = (videoId: Link, quality: StillQuality = 'high', { pictures } = videoServer) =>
  pictures + address`/vi/${cleanVideoId(videoId)}/${qualities[quality]}.jpg`
