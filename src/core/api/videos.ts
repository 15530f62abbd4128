import { addQueryParam } from '../links'
import { backEnd } from './http/backEnd'
import { orReply } from './http/orReply'

type Playlist = {
  items?: { snippet?: { thumbnails?: { high?: { url?: string } } } }[]
  status?: number
}

/** The video platform that hosts the shop's videos. */
export class GoogleApiClient {
  private readonly videos

  constructor(path: string) {
    this.videos = backEnd(`${path}/googleApiClient`)
  }

  fetchYoutubePlaylistItems(playlistId: string, maxResults: number) {
    const query = { part: 'snippet', maxResults, playlistId, key: this.videos.config.apiKey }
    const path = Object.entries(query).reduce(
      (address, [name, value]) => addQueryParam(address, name, value),
      '/youtube/v3/playlistItems',
    )
    return this.videos.plain().get<Playlist>(path)
  }
}

/** The videos of a playlist. */
export class GoogleService {
  private readonly client: GoogleApiClient

  constructor(screen: string) {
    this.client = new GoogleApiClient(`${screen}/googleService`)
  }

  /** The playlist's first items; when they can't be had, the platform's reply without `items`. */
  fetchYoutubePlaylistItems(playlistId: string, maxResults: number): Promise<Playlist | undefined> {
    return orReply('fetchYoutubePlaylistItems error - ', async () => {
      const { data } = await this.client.fetchYoutubePlaylistItems(playlistId, maxResults)
      return data
    })
  }
}
