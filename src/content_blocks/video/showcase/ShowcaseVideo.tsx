import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { logFailure } from '../../../core/failures'
import { cleanVideoId, getVideoParams, getYoutubeUrl } from '../../../core/links'
import { Iframe } from '../../../design_kit'
import { showAlert } from '../../../platform/alert'
import { osName } from '../../../platform/os'
import { screenHeight } from '../../../platform/screenSize'
import { VideoPlayer } from '../../../platform/VideoPlayer'
import { useVideoServer } from '../useVideoServer'

/** The video that a link names: on the page of the video service, on an iPhone in its player. */
export function ShowcaseVideo({ link }: { link?: string }) {
  const server = useVideoServer()
  const params = getVideoParams(link)
  if (!params) return null
  const height = screenHeight() / 3
  if (osName === 'ios') return <Player {...params} server={server.pages} height={height} />
  return (
    <View style={{ width: '100%', height }}>
      <Iframe src={getYoutubeUrl(link, server) ?? ''} style={{ backgroundColor: 'transparent' }} />
    </View>
  )
}

type PlayerProps = NonNullable<ReturnType<typeof getVideoParams>> & { server: string; height: number }

/** It stays where it is when it fails, and says so a moment later. */
function Player({ videoId, ...player }: PlayerProps) {
  const [failures, setFailures] = useState(0)
  useEffect(() => {
    if (!failures) return undefined
    const notice = setTimeout(() => showAlert('Erro ao executar o video, tente novamente mais tarde.'), 500)
    return () => clearTimeout(notice)
  }, [failures])
  const id = cleanVideoId(videoId)
  return (
    <VideoPlayer
      {...player}
      videoId={id}
      width="100%"
      autoplay={false}
      onEvent={(event) => {
        if (event !== 'error') return
        logFailure('Player error', new Error(id))
        setFailures((count) => count + 1)
      }}
    />
  )
}
