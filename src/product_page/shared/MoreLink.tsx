import { Link } from '../../design_kit'
import { useOpenDialog } from './useOpenDialog'

/** A link within a text that opens a dialog with more information. */
export function MoreLink({ children, dialog }: { children: string; dialog: string }) {
  const open = useOpenDialog(dialog)
  return <Link onPress={open}>{children}</Link>
}
