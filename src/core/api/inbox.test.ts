import { startPhone } from '../../../testing/phone'
import { InboxService } from './inbox'

const badges = ({ shell }: ReturnType<typeof startPhone>) =>
  shell.calls.filter(({ operation }) => operation === 'refreshNotificationBadge').length

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test("lists a page of the customer's messages", async () => {
  const phone = startPhone({ customer: 'ana' })
  const { messages, totalMessages } = await new InboxService('inbox').getUserMessages(10, 1)
  expect([messages.length, totalMessages]).toEqual([10, 23])
  expect(await phone.requests()).toMatchObject([
    {
      path: '/inbox/pilo/customer/7001/notification/',
      query: { token: 'segredo-da-ana', limit: '10', offset: '1' },
    },
  ])
})

test('an empty answer is an empty list that ends the paging', async () => {
  const phone = startPhone({ customer: 'ana' })
  await phone.breakBackEnd({ match: '/notification', body: {} })
  const list = await new InboxService('inbox').getUserMessages(10, 1)
  expect(list).toEqual({ messages: [], totalMessages: [] })
})

test('a failed listing fails for the screen too', async () => {
  const phone = startPhone({ customer: 'ana' })
  await phone.breakBackEnd({ match: '/notification', status: 500 })
  const listing = new InboxService('inbox').getUserMessages(10, 1)
  await expect(listing).rejects.toThrow('Erro ao obter as mensagens do usuário')
})

test('the badge follows a message marked as read, and stays after a failure', async () => {
  const phone = startPhone({ customer: 'ana' })
  await new InboxService('inbox').markAsRead('m7')
  expect(badges(phone)).toBe(1)
  await phone.breakBackEnd({ match: 'PUT', status: 500 })
  await new InboxService('inbox').markAsRead('m7')
  expect(badges(phone)).toBe(1)
})
