/*
 * Lays out the details of a plan in a full-screen dialog: a slogan, the benefits, the price and a
 * button to start the trial. It keeps no state and loads nothing; the caller mounts it to open it
 * and unmounts it in `onClose`. The close button and the trial button both end in `onClose`, and
 * the latter opens the link as well.
 */
import { View, type ViewStyle } from 'react-native'
import { logFailure } from '../../core/failures'
import { FullDialog } from '../../design_kit'
import { openLink } from '../../platform/links'
import { DialogCard } from '../dialogs/DialogCard'
import { formatCurrency } from '../markets/marketRules'
import { Button } from '../ui/Button'
import { groceryTheme } from '../ui/groceryTheme'
import { IconButton } from '../ui/IconButton'
import { IconCard } from '../ui/IconCard'
import { SvgIcon, type SvgIconProps } from '../ui/SvgIcon'
import { Typography } from '../ui/Typography'
import type { Plan } from './primeRecords'

/**
 * `label` is also the React key in the dialog's list, so two benefits must not share one.
 */
export type Benefit = { icon: SvgIconProps['icon']; label: string }

/** What the subscription brings and costs. */
export function PrimePlanDialog({ plan, benefits, link, logo, onClose }: PrimePlanDialogProps) {
  // A missing price counts as 0. With a price of 20 and a promotion of 10, the 20 is struck
  // through, the 10 stands beside it with an asterisk, and a note says that it holds for the first
  // month. Without a promotion only the plain price shows.
  const { price = 0, promotion, trialInterval } = plan
  // Closes first, so the dialog isn't still open when the customer returns from the link. If the
  // link can't be opened, that is only logged; the dialog is already closing.
  function tryIt() {
    onClose()
    openLink(link).catch((failure) => logFailure('primeLink error: ', failure))
  }
  return (
    <FullDialog aria-label="Plano de entregas" transparent onClose={onClose}>
      <View style={ground}>
        <DialogCard>
          <IconButton icon="ICON_CLOSE" name="Fechar" onPress={onClose} style={{ alignSelf: 'flex-end' }} />
          <View style={{ alignItems: 'center', gap: 10 }}>
            <SvgIcon icon={logo} size={70} />
            <Typography color="darkerGrey" textAlign="center">
              pra quem já tem tudo, agora ainda mais
            </Typography>
            <View style={line}>
              <Typography fontSize="headline">plano</Typography>
              <Typography fontSize="headline">{'\u00a0muito\u00a0'}</Typography>
              <Typography fontSize="headline" color="white" style={marked}>
                mais
              </Typography>
            </View>
          </View>
          {benefits.map(({ icon, label }) => (
            <IconCard key={label} icon={icon} iconSize={20} title={label} />
          ))}
          <View style={line}>
            <Typography textDecoration={promotion ? 'line-through' : 'none'}>
              {formatCurrency(price)}/mês
            </Typography>
            {promotion && (
              <Typography fontSize="headline" color="black">
                {` ${formatCurrency(promotion.value)}/mês *`}
              </Typography>
            )}
          </View>
          {promotion && (
            <Typography preset="caption" textAlign="center">
              *no primeiro mês
            </Typography>
          )}
          <Button text={`teste grátis por ${trialInterval} dias`} size="md" onPress={tryIt} />
        </DialogCard>
      </View>
    </FullDialog>
  )
}
type PrimePlanDialogProps = {
  plan: Plan
  benefits: Benefit[]
  link: string
  logo: SvgIconProps['icon']
  onClose: () => void
}

/**
 * The dialog itself is transparent, so this view draws the backdrop and centres the card on it.
 */
const ground: ViewStyle = {
  flex: 1,
  justifyContent: 'center',
  backgroundColor: groceryTheme.colors.backdrop,
}
/**
 * Used for both the slogan and the prices. Texts of different sizes share a baseline and wrap on
 * narrow screens. It sets no gap, so the texts bring their own spaces.
 */
const line: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  justifyContent: 'center',
}
/**
 * Sets the slogan's last word, in white, on a block of the primary colour; the padding keeps the
 * letters off its edges.
 */
const marked = { paddingHorizontal: 4, backgroundColor: groceryTheme.colors.primary }
