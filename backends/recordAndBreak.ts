/*
 * Stands in front of the back ends' routes, notes each request in the world and then either lets
 * it through or answers with a prepared fault. Recording comes first, so requests that are made to
 * fail are recorded too. A fault is looked up by method, path and query, and can delay the
 * request, replace its answer or do both.
 */
import { createMiddleware } from 'hono/factory'
import type { BackEndVariables } from './world'

/** Records a world's requests, and answers those that have been set to fail. */
export const recordAndBreak = createMiddleware<BackEndVariables>(async (context, next) => {
  const { world } = context.var
  const { method, url, raw } = context.req
  const { pathname, search } = new URL(url)
  // Drops the empty first part, "worlds" and the world's name: /worlds/test/reviews/photo/1
  // becomes /reviews/photo/1.
  const [, , , ...rest] = pathname.split('/')
  const path = `/${rest.join('/')}`
  // The body is read from a clone because a request's body can be read only once, and the route
  // still needs it.
  world.requests.push({
    method,
    path,
    query: context.req.query(),
    body: readJson(await raw.clone().text()),
  })

  const line = `${method} ${path}${search}`
  // Offers the line both as sent and decoded, so a fault can be written in either form.
  const fault = world.takeFault([line, readable(line)])
  if (fault?.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay))
  // A fault with only a delay has now done its work, and the real route answers.
  if (fault?.status === undefined && fault?.body === undefined) return next()
  const { status = 200, body = {} } = fault
  const text = typeof body === 'string' ? body : JSON.stringify(body)
  // The Response constructor throws if a status such as 204 comes with a body, even an empty
  // string, so null is passed.
  return new Response(statusesWithoutBody.includes(status) ? null : text, {
    status,
    headers: { 'Content-Type': 'application/json' },
  })
})

const statusesWithoutBody = [204, 205, 304]

/**
 * An empty body gives undefined, and text that isn't JSON, such as a form upload, is kept as it
 * came instead of failing the request.
 */
function readJson(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined
  } catch {
    return text
  }
}

/** A request's line without URL encoding, as developers write it to match a fault. */
export function readable(line: string) {
  // Pluses become spaces before decoding, so that an encoded plus survives: a+b%2Bc turns into "a
  // b+c".
  try {
    return decodeURIComponent(line.replaceAll('+', ' '))
  } catch {
    // A malformed escape such as a lone percent sign makes decoding throw. The line is then
    // returned untouched, pluses included.
    return line
  }
}
