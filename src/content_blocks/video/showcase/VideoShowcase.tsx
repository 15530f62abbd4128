import { View, type StyleProp, type ViewStyle } from 'react-native'
import { commonStyles, PublicationLabel, textsOf, type BlockProps } from '../../../content_engine'
import { Image } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { ShowcaseVideo } from './ShowcaseVideo'
import { useVideoTiles } from './useVideoTiles'
import { VideoTiles } from './VideoTiles'

/** A video over the products that it shows and pictures that lead on. */
export function VideoShowcase(props: VideoShowcaseProps) {
  const { componentData, publicationData, configs, screen = '', style } = props
  const { videoUrl, videoURL, backgroundMobile } = textsOf(componentData)
  const tiles = useVideoTiles(componentData, screen)
  const label = <PublicationLabel configs={configs} publication={publicationData} />
  if (!componentData) return label
  return (
    <>
      {label}
      <View style={[style, publicationData?.isOnGrid ? onGrid : commonStyles.componentSpacing(), centred]}>
        {backgroundMobile && (
          <View style={{ backgroundColor: 'white' }}>
            <Image src={backgroundMobile} width={screenWidth() - 24} />
          </View>
        )}
        <ShowcaseVideo link={videoUrl || videoURL} />
        <VideoTiles tiles={tiles} configs={configs} />
      </View>
    </>
  )
}
type VideoShowcaseProps = BlockProps & {
  /** Whose settings the services read; without it those that all screens share. */
  screen?: string
  style?: StyleProp<ViewStyle>
}

const onGrid: ViewStyle = { borderRadius: 6, overflow: 'hidden', backgroundColor: 'transparent' }
const centred: ViewStyle = { alignItems: 'center' }
