import { useState, type Ref } from 'react'

/** A phone keeps the address that it was opened with: another one would load it anew, and close its screens. */
export function PhoneFrame({ address, ref, onLoad }: PhoneFrameProps) {
  const [openedWith] = useState(address)
  // oxlint-disable-next-line react/iframe-missing-sandbox -- the workbench plays with the shell inside
  return <iframe ref={ref} title="Phone" src={openedWith} onLoad={onLoad} />
}
type PhoneFrameProps = { address: string; ref: Ref<HTMLIFrameElement>; onLoad: () => void }
