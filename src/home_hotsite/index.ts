export { Hotsite } from './hotsite/Hotsite'
export { InboxScreen as Inbox } from './inbox/InboxScreen'
