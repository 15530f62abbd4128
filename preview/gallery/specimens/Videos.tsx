import { VideoShowcase, VideoThumbnail, YoutubeVideoPlayer } from '../../../src/content_blocks'
import { failing, waiting } from '../playStates'
import type { Specimens } from '../specimen'

const videoUrl = 'https://www.youtube.com/watch?v=1292000'
const pictures = ['sofa/8a4b2f', 'bike/2a8c4a', 'book/c8312b'].map((picture) => ({
  type: 'zemba-image',
  small: `/pictures/${picture}.svg`,
  linkUrl: 'categoria/casa',
}))
const products = ['1291000', '1291100', '1291200', '1291300'].map((productId) => ({
  type: 'zemba-product',
  productId,
}))

export const specimens: Specimens = {
  'video with products and pictures': (
    <VideoShowcase
      componentData={{
        type: 'zemba-video',
        videoUrl,
        backgroundMobile: '/pictures/banner/750x160/2f3a5f/tv/Na TV/veja e compre.svg',
        children: [...products, ...pictures],
        showMoreUrl: 'hotsite/tv',
      }}
    />
  ),
  'the products load': <VideoShowcase componentData={{ videoUrl, children: [{ productId: waiting }] }} />,
  'the products can’t be had': (
    <VideoShowcase componentData={{ videoUrl, children: [{ productId: failing }, ...pictures] }} />
  ),
  'pictures alone, as the link names no video': (
    <VideoShowcase componentData={{ videoUrl: 'https://www.youtube.com/', children: pictures }} />
  ),
  'still picture and player': <YoutubeVideoPlayer videoURL={videoUrl} width={366} />,
  'player that starts at once': <YoutubeVideoPlayer videoId="video8" autoplay width={366} />,
  'a small still': <VideoThumbnail videoId="video5" imageWidth={180} imageHeight={110} />,
}
