import { extractUrl } from '../../core/formats'

/** The hosts of the video platform's files. */
const plainHost = 'cdnapi.videos.example.com'
const secureHost = 'cdnapisec.videos.example.com'

export const kalturaSecureVideo = (url: string) => url.replace(plainHost, secureHost)
export const relativeProtocol = (url: string) => url.replace(/^https?:\/\//i, '//')
export const formatAutoplayParam = (url: string) =>
  `${url}${url.includes('?') ? '&' : '?'}autoplay=1&flashvars[autoPlay]=true`

/** The first video in a product's texts, with autoplay. */
export function extractVideoUrl(texts: readonly string[] | null = []) {
  const [url] = texts?.flatMap((text) => extractUrl(text) ?? []) ?? []
  return url && formatAutoplayParam(relativeProtocol(kalturaSecureVideo(url)))
}
