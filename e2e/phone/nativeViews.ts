import { performance } from 'node:perf_hooks'

type Properties = Record<string, unknown>
export type View = { tag: number; type: string; props: Properties; handle: unknown; children: View[] }
type Deliver = (handle: unknown, event: string, payload: object) => void

/** The renderer's native half: keeps the tree of views that the script side draws, and touches it. */
export function nativeViews() {
  let tag = 1
  let drawn: View[] = []
  let deliver: Deliver = () => undefined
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
    },
    registerEventHandler: (handler: Deliver) => {
      deliver = handler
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
    texts: () => find(({ props }) => typeof props.text === 'string').map(({ props }) => props.text as string),
    /** Touches the view of a test id, as a finger would. */
    press: (testID: string) => {
      const [target] = find(({ props }) => props.testID === testID)
      if (!target) throw new Error(`Nothing drawn has the test id ${testID}`)
      const timestamp = performance.now()
      const touch = {
        identifier: 0,
        target: target.tag,
        pageX: 1,
        pageY: 1,
        locationX: 1,
        locationY: 1,
        timestamp,
      }
      const event = { touches: [touch], changedTouches: [touch], target: target.tag, timestamp }
      deliver(target.handle, 'topTouchStart', event)
      deliver(target.handle, 'topTouchEnd', { ...event, touches: [] })
    },
  }
}
