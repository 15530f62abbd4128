import { InboxService, type InboxMessage } from '../core/api'
import { usePages, type Page } from '../core/loading'

const pageSize = 10

/** The customer's messages, ten at a time; the back end's offsets start at 1. */
export const useMessages = () => usePages(1, loadPage)

async function loadPage(offset: number): Promise<Page<InboxMessage, number>> {
  const { messages, totalMessages } = await new InboxService('inbox').getUserMessages(pageSize, offset)
  if (!Array.isArray(messages)) throw new Error('Mensagens sem lista')
  return {
    items: messages.filter((message) => message?._id),
    next: offset < Number(totalMessages) ? offset + pageSize : undefined,
  }
}
