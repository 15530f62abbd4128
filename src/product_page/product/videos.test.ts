import { extractVideoUrl, formatAutoplayParam } from './videos'

test('finds a product’s video, with autoplay', () => {
  const texts = ['sem vídeo', 'veja http://cdnapi.videos.example.com/p/1 e https://a.example.com/2']
  expect(extractVideoUrl(texts)).toBe(
    '//cdnapisec.videos.example.com/p/1?autoplay=1&flashvars[autoPlay]=true',
  )
  expect(formatAutoplayParam('//a.example/?v=1')).toBe('//a.example/?v=1&autoplay=1&flashvars[autoPlay]=true')
  expect(extractVideoUrl(null)).toBeUndefined()
})
