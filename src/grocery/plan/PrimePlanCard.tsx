/*
 * Shows a row with the subscription's free delivery and the least order for it, and opens
 * `PrimePlanDialog` on a press. Once there is a token, it requests the plan and the customer's own
 * subscription; `isPlanShown` then decides from both whether to show anything. The benefits, link
 * and logo come from the caller and are mostly handed on to the dialog.
 */
import { useEffect, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { formatCurrency } from '../markets/marketRules'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { SvgIcon, type SvgIconProps } from '../ui/SvgIcon'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { PrimePlanDialog, type Benefit } from './PrimePlanDialog'
import { primeGet, primeGetSubscription } from './primeRequests'
import { isPlanShown, leastOrder } from './primeRules'

/** A row that offers the subscription to customers without one. A press opens the details. */
export function PrimePlanCard({ primeBenefits, primeLink, primeLogo }: PrimePlanCardProps) {
  const dispatch = useGroceryDispatch()
  // Reduced to a yes or no, so the effect below reacts to a token appearing or going, not to one
  // token replacing another.
  const isKnown = useGrocery(({ app }) => app.apiToken !== '')
  const { data: plan, subscriptionUser } = useGrocery(({ prime }) => prime)
  const [isOpen, setIsOpen] = useState(false)
  useEffect(() => {
    // Both requests are made for a customer, so they wait for the token. They don't wait for each
    // other, and the row may be decided anew as each answer arrives.
    if (!isKnown) return
    void dispatch(primeGet())
    void dispatch(primeGetSubscription())
  }, [dispatch, isKnown])
  // Past this point there is a plan for `leastOrder` and the dialog. If the plan stops being
  // shown, an open dialog goes too, since it is rendered below this line.
  if (!isPlanShown(plan, subscriptionUser)) return null
  return (
    <>
      <TrackedTouchable onPress={() => setIsOpen(true)} style={row}>
        <SvgIcon icon={primeLogo} size={50} />
        <View style={{ flex: 1 }}>
          <Typography>
            <Typography color="primary">{'frete grátis '}</Typography>
            nas suas compras
          </Typography>
          <Typography>acima de {formatCurrency(leastOrder(plan))}</Typography>
        </View>
        <Typography color="primary">Saiba mais</Typography>
      </TrackedTouchable>
      {isOpen && (
        <PrimePlanDialog
          plan={plan}
          benefits={primeBenefits}
          link={primeLink}
          logo={primeLogo}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  )
}
type PrimePlanCardProps = {
  primeBenefits: Benefit[]
  /** The page on which the trial is started. */
  primeLink: string
  /**
   * Drawn twice: at size 50 in the row and larger in the dialog.
   */
  primeLogo: SvgIconProps['icon']
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  padding: groceryTheme.spacing.sm,
  backgroundColor: groceryTheme.colors.lightGrey,
}
