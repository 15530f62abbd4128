import type { ReactNode } from 'react'
import {
  Image,
  ImageBackground,
  type ImageBackgroundProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { getVideoStill, type StillQuality } from '../../core/links'
import { Touchable } from '../../design_kit'
import { openLink } from '../../platform/links'
import { screenWidth } from '../../platform/screenSize'
import { useVideoServer } from './useVideoServer'

/** A video's still picture under a play mark. Without an `onPress` a press opens the video's link. */
export function VideoThumbnail(props: VideoThumbnailProps) {
  const { url, videoId, thumbnailURL, type = 'high', imageWidth = screenWidth(), imageHeight = 200 } = props
  const { containerStyle, onPress, onPressError, children, ...picture } = props
  const server = useVideoServer()
  const still = thumbnailURL || (videoId && getVideoStill(videoId, type, server))
  const mark = screenWidth() / 5
  function press() {
    if (onPress) onPress(url)
    else if (url) openLink(url).catch((failure) => onPressError?.(failure))
  }
  return (
    <Touchable
      onPress={press}
      accessibilityRole="button"
      accessibilityLabel="Ver vídeo"
      style={containerStyle}
    >
      <ImageBackground
        {...picture}
        source={still ? { uri: still } : undefined}
        style={[centred, { width: imageWidth, height: imageHeight }]}
      >
        <Image source={assets.youtubePlay} resizeMode="contain" style={{ width: mark, height: mark }} />
        {children}
      </ImageBackground>
    </Touchable>
  )
}
type VideoThumbnailProps = Omit<ImageBackgroundProps, 'source' | 'style' | 'children'> & {
  /** The video's link. */
  url?: string
  videoId?: string | null
  /** Shown in place of the video's own still picture. */
  thumbnailURL?: string
  type?: StillQuality
  imageWidth?: number
  imageHeight?: number
  containerStyle?: StyleProp<ViewStyle>
  onPress?: (url?: string) => void
  onPressError?: (failure: unknown) => void
  children?: ReactNode
}

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
