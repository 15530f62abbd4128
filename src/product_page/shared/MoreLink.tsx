import { Link } from '../../design_kit'
import { useOpenDialog } from './useOpenDialog'

/** Leads from a text to the dialog that tells more. */
export function MoreLink({ children, dialog }: { children: string; dialog: string }) {
  const open = useOpenDialog(dialog)
  return <Link onPress={open}>{children}</Link>
}
