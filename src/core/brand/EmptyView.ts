/** Draws nothing: what a missing feature or plug-in leaves on the screen. */
export function EmptyView() {
  return null
}
