export { InboxScreen as Inbox } from './inbox/InboxScreen'
