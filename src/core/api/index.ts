export { VorlaApiClient, VorlaService } from './events'
export { HttpClientFactory } from './http/HttpClientFactory'
export { InboxService, ZUQApiClient, type InboxMessage } from './inbox'
