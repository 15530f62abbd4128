/*
 * Shows one picture at a fixed size and follows its loading through the image's events, falling
 * back to a placeholder when there is no address or the load fails.
 */
import { useState } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { Image, Loading, View } from '../../design_kit'
import { MissingPicture } from './MissingPicture'

/** A picture of the product, with a spinner while it loads. */
export function GalleryPicture({ src }: { src?: string }) {
  // Starts as "ready", so the spinner waits for the image to report that loading has begun.
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('ready')
  if (!src || status === 'failed') return <MissingPicture />
  return (
    <View style={box}>
      <Image
        src={src}
        width={200}
        height={200}
        onLoadStart={() => setStatus('loading')}
        onLoad={() => setStatus('ready')}
        onError={() => setStatus('failed')}
      />
      {status === 'loading' && (
        <View style={over}>
          <Loading />
        </View>
      )}
    </View>
  )
}

const box: ViewStyle = { width: 200, height: 200 }
/**
 * The spinner lies over the image instead of replacing it, because the image has to stay mounted
 * to report its load.
 */
const over: ViewStyle = { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' }
