/** Removes null from an answer, in lists and in records, so that no reader has to look out for it. */
export function withoutHoles<Content>(content: Content): Content {
  if (Array.isArray(content)) return content.filter((item) => item != null).map(withoutHoles) as Content
  if (!content || typeof content !== 'object') return content
  return Object.fromEntries(
    Object.entries(content).flatMap(([name, value]) =>
      value == null ? [] : [[name, withoutHoles<unknown>(value)]],
    ),
  ) as Content
}
