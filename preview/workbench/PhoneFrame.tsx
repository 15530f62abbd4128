import { useState, type Ref } from 'react'

/** The phone. It keeps its first address, since a new one would reload it and close its screens. */
export function PhoneFrame({ address, ref, onLoad }: PhoneFrameProps) {
  const [openedWith] = useState(address)
  // oxlint-disable-next-line react/iframe-missing-sandbox -- the workbench plays with the shell inside
  return <iframe ref={ref} title="Phone" src={openedWith} onLoad={onLoad} />
}
type PhoneFrameProps = { address: string; ref: Ref<HTMLIFrameElement>; onLoad: () => void }
