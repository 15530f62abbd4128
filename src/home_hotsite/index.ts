export { Home } from './home/Home'
export { InboxScreen as Inbox } from './inbox/InboxScreen'
