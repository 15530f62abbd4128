import { getVideoParams, getVideoStill, getYoutubeUrl } from './videos'

const watch = 'https://www.youtube.com/watch?'

test.each([
  [
    'a place in a playlist',
    `${watch}v=AAA&list=BBB&index=4`,
    { videoId: 'AAA', playlistId: 'BBB', index: '4' },
  ],
  ['a video', `${watch}v=AAA`, { videoId: 'AAA', playlistId: null, index: '1' }],
  ['whole names only', `${watch}nav=2&v=AAA`, { videoId: 'AAA', playlistId: null, index: '1' }],
  [
    'a short link with its query',
    'https://youtu.be/AAA?t=30',
    { videoId: 'AAA?t=30', playlistId: null, index: null },
  ],
  ['nothing in other links', `${watch}t=30`, undefined],
  ['nothing without a query', 'https://www.youtube.com/watch', undefined],
  ['nothing', undefined, undefined],
])('reads %s', (_case, link, params) => expect(getVideoParams(link)).toEqual(params))

test.each([
  [`${watch}v=AAA&list=BBB&index=4`, 'videoseries?list=BBB&index=4&modestbranding=1&showinfo=0'],
  ['https://youtu.be/AAA?t=30', 'AAA?modestbranding=1&showinfo=0'],
  [`${watch}v=../x`, '..%2Fx?modestbranding=1&showinfo=0'],
])('plays %s', (link, page) => expect(getYoutubeUrl(link)).toBe(`https://www.youtube.com/embed/${page}`))

test('has a still picture of each quality', () => {
  expect(getVideoStill('AAA?t=30')).toMatch(/\/vi\/AAA\/hqdefault\.jpg$/)
  expect(getVideoStill('AAA', 'maximum')).toMatch(/\/vi\/AAA\/maxresdefault\.jpg$/)
})
