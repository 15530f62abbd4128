import { Share } from 'react-native'
import { shareText } from './share'

test('a sheet that never tells it was left lets the next press through after a moment', async () => {
  jest.useFakeTimers()
  const share = jest.spyOn(Share, 'share').mockReturnValue(new Promise(() => undefined))
  const presses = [shareText('um'), shareText('um')]
  await jest.advanceTimersByTimeAsync(1000)
  await Promise.all(presses)
  void shareText('dois')
  expect(share.mock.calls.map(([content]) => content)).toMatchObject([{ message: 'um' }, { message: 'dois' }])
  jest.useRealTimers()
})
