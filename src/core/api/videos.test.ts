/*
 * Runs the video service against a simulated phone, checking the query that leaves and the answer
 * on failure.
 */
import { startPhone } from '../../../testing/phone'
import { GoogleService } from './videos'

test('the playlist’s items come with the configured key; a failure gives the reply', async () => {
  const phone = startPhone()
  const service = new GoogleService('hotsite')
  expect((await service.fetchYoutubePlaylistItems('lista', 3))?.items).toHaveLength(3)
  const [request] = await phone.requests()
  expect(request?.query).toEqual({
    part: 'snippet',
    maxResults: '3',
    playlistId: 'lista',
    key: 'cHJldmlldzpwcmV2aWV3',
  })

  // The refusal doesn't reject: the promise resolves to a reply whose status is 403.
  await phone.breakBackEnd({ match: 'playlistItems', status: 403 })
  expect(await service.fetchYoutubePlaylistItems('lista', 3)).toMatchObject({ status: 403 })
})
