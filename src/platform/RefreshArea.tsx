/** What a scrolling area takes as its `refreshControl`, to load anew when it is pulled down at the top. */
export { RefreshControl as RefreshArea } from 'react-native'
