/** An answer without what is null in it, in lists and in fields, so that nobody who reads it has to look out for that. */
export function withoutHoles<Content>(content: Content): Content {
  if (Array.isArray(content)) return content.filter((item) => item != null).map(withoutHoles) as Content
  if (!content || typeof content !== 'object') return content
  return Object.fromEntries(
    Object.entries(content).flatMap(([name, value]) =>
      value == null ? [] : [[name, withoutHoles<unknown>(value)]],
    ),
  ) as Content
}
