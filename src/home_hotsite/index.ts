export { Home } from './home/Home'
export { Department } from './menu/Department'
export { InboxScreen as Inbox } from './inbox/InboxScreen'
export { Dorer } from './subscription/Dorer'
