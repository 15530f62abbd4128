/** Published content without the empty places that its lists may hold, so that no block has to look out for them. */
export function withoutHoles<Content>(content: Content): Content {
  if (Array.isArray(content)) return content.filter((item) => item != null).map(withoutHoles) as Content
  if (!content || typeof content !== 'object') return content
  return Object.fromEntries(
    Object.entries(content).map(([name, value]) => [name, withoutHoles<unknown>(value)]),
  ) as Content
}
