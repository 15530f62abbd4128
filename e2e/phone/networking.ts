type Emit = (event: string, payload: unknown) => void
type BlobData = { blobId: string; offset: number; size: number }
type Request = {
  method: string
  url: string
  headers: Record<string, string>
  data?: { string?: string }
  responseType: string
}
/** On Android a request comes with an id. On iOS it is a record, and a callback gets the id. */
type Asked =
  | [Request['method'], Request['url'], number, Request['headers'], Request['data'], Request['responseType']]
  | [Request, (id: number) => void]

/** Sends the script side's requests over the network. Answers that are wanted as blobs are stored, as on a phone. */
export function networking(emit: Emit) {
  const blobs = new Map<string, string>()
  let last = 0
  const keepBlob = (id: number, text: string): BlobData => {
    const blobId = `answer-${id}`
    blobs.set(blobId, text)
    return { blobId, offset: 0, size: text.length }
  }
  async function perform(id: number, { method, url, headers, data, responseType }: Request) {
    const tell = (event: string, ...values: unknown[]) => emit(event, [id, ...values])
    try {
      const answer = await fetch(url, { method, headers, body: data?.string })
      tell('didReceiveNetworkResponse', answer.status, Object.fromEntries(answer.headers), answer.url)
      const text = await answer.text()
      tell('didReceiveNetworkData', responseType === 'blob' ? keepBlob(id, text) : text)
      tell('didCompleteNetworkResponse', null, false)
    } catch (error) {
      tell('didCompleteNetworkResponse', String(error), false)
    }
  }
  return {
    Networking: {
      sendRequest(...asked: Asked) {
        if (asked.length === 2) {
          asked[1](++last)
          return perform(last, asked[0])
        }
        const [method, url, id, headers, data, responseType] = asked
        return perform(id, { method, url, headers, data, responseType })
      },
    },
    BlobModule: { release: (blobId: string) => blobs.delete(blobId) },
    FileReaderModule: { readAsText: async ({ blobId }: BlobData) => blobs.get(blobId) ?? '' },
  }
}
