/** The place of a published video, which the kit leaves empty. */
export function Video(_props: VideoProps) {
  return null
}
type VideoProps = { videoID?: string; width?: number | string; height?: number | string }
