import { withOnePicture } from './withOnePicture'

test.each([
  [{ small: 's', big: 'b', large: 'l' }, { big: 'b' }],
  [{ small: 's', medium: 'm', big: '' }, { medium: 'm' }],
  [{ extralarge: 'xl' }, { extralarge: 'xl' }],
  [{ small: null }, {}],
])('of the sizes %j it shows %j', (sizes, shown) => {
  const link = { type: 'zemba-image', linkUrl: 'categoria/pneus' }
  expect(withOnePicture({ ...link, ...sizes })).toEqual({ ...link, ...shown })
})
