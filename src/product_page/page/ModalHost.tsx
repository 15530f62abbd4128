import { createElement, useState } from 'react'
import { hideModal } from '../store/page/hideModal'
import { currentRoute } from '../store/navigation'
import type { ModalState } from '../store/page/modal'
import { productOf } from '../store/choice/productChoice'
import { usePageDispatch, usePageState } from '../store/usePageState'
import { dialogs } from './dialogs'

/** Shows the page's dialogs, one at a time. The previous one keeps its parameters while it closes. */
export function ModalHost() {
  const modal = usePageState((state) => state.modal)
  const front = usePageState(({ nav }) => currentRoute(nav))
  const dispatch = usePageDispatch()
  const [opened, setOpened] = useState<Readonly<Record<string, ModalState>>>({})
  const { visible = false, id = '' } = modal
  if (visible && Object.hasOwn(dialogs, id) && opened[id] !== modal) setOpened({ ...opened, [id]: modal })

  const productId = (front && productOf(front.params)) ?? ''
  return Object.entries(opened).map(([name, { params }]) => {
    const Dialog = dialogs[name]?.()
    return (
      Dialog &&
      createElement(Dialog, {
        key: name,
        productId,
        params,
        show: visible && name === id,
        onHide: () => void dispatch(hideModal()),
      })
    )
  })
}
