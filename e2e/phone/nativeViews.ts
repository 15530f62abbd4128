type Properties = Record<string, unknown>
export type View = { tag: number; type: string; props: Properties; handle: unknown; children: View[] }

/** A view's own text, or the path of the web page in it. */
function wordsOf({ props }: View) {
  const { uri } = (props.newSource ?? {}) as { uri?: string }
  return uri ? new URL(uri).pathname : props.text
}

/** A fake of the renderer's native half. It keeps the tree of views, and reports each time they are drawn. */
export function nativeViews(onDrawn: () => void) {
  let tag = 1
  let drawn: View[] = []
  const copy = (old: View, children = [...old.children], props: Properties = {}) => ({
    ...old,
    props: { ...old.props, ...props },
    children,
  })
  const manager: Properties = {
    createNode: (
      _tag: number,
      type: string,
      _root: number,
      props: Properties | null,
      handle: unknown,
    ): View => ({
      tag: ++tag,
      type,
      props: props ?? {},
      handle,
      children: [],
    }),
    cloneNode: (old: View) => copy(old),
    cloneNodeWithNewChildren: (old: View, children: View[] = []) => copy(old, [...children]),
    cloneNodeWithNewProps: (old: View, props: Properties) => copy(old, undefined, props),
    cloneNodeWithNewChildrenAndProps: (old: View, one: View[] | Properties, other: Properties) =>
      Array.isArray(one) ? copy(old, [...one], other) : copy(old, [], one),
    appendChild: (parent: View, child: View) => {
      parent.children.push(child)
      return parent
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (_root: number, set: View[]) => {
      drawn = set
      onDrawn()
    },
    unstable_getCurrentEventPriority: () => 16,
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 0x10000000,
  }
  const find = (test: (view: View) => boolean, views = drawn): View[] =>
    views.flatMap((view) => [...(test(view) ? [view] : []), ...find(test, view.children)])

  return {
    manager: new Proxy(manager, { get: (known, name) => known[name as string] ?? (() => undefined) }),
    /** Strings outside of a text element, which a phone doesn't show, unlike a browser. */
    strayWords: () =>
      find(({ type }) => !type.includes('Text'))
        .flatMap(({ children }) => children)
        .filter(({ type }) => type === 'RCTRawText')
        .map(({ props }) => String(props.text)),
    /** Whether a visible text is clear of an iPhone's status bar and home bar. */
    isClear: (text: string) =>
      find(({ type }) => type === 'RNCSafeAreaView').some(
        ({ children }) => find((view) => wordsOf(view) === text, children).length,
      ),
    texts: () =>
      find(() => true)
        .map(wordsOf)
        .filter((words) => typeof words === 'string'),
  }
}
