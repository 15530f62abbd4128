/*
 * Shows a banner that leads to the subscription page, for customers whom `isOffered` accepts.
 * Mounting it requests the plan into the store, and the banner appears once the stored user and
 * plan meet the rule. Pressing the button opens the partner's `prime` page on the web view screen.
 */
import { useEffect } from 'react'
import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { groceryNavigation } from '../navigation'
import picture from '../pictures/prime.png'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { primeGet } from './primeRequests'
import { isOffered } from './primeRules'

/** Offers the subscription to customers who have bought before. */
export function PrimeOfferBanner() {
  const dispatch = useGroceryDispatch()
  const user = useGrocery(({ app }) => app.user)
  const plan = useGrocery(({ prime }) => prime.data)
  // Waits for a user with an id. It depends on the whole user record, so a replaced record asks
  // for the plan again even if the id is the same.
  useEffect(() => {
    if (user.id) void dispatch(primeGet())
  }, [dispatch, user])
  // Must come after the hooks, which have to run on every render. Below it the plan is read
  // without further checks. The heading says `TESTE` for a plan with bonus days, say 7, and
  // `ASSINE` where they are 0 or missing.
  if (!isOffered(user, plan)) return null
  return (
    <View style={box}>
      <Image source={picture} resizeMode="contain" style={corner} />
      <Typography fontSize="label" textAlign="center" style={{ paddingRight: 90 }}>
        <Typography fontSize="label" fontWeight="bold" style={{ color: purple }}>
          {(plan.bonus_days ?? 0) > 0 ? 'TESTE' : 'ASSINE'} FENNU PRIME
        </Typography>
        {' e tenha '}
        <Typography fontSize="label" fontWeight="bold" color="primary">
          {'entregas ilimitadas* '}
        </Typography>
        em todas as suas compras durante o mês
      </Typography>
      <TrackedTouchable
        onPress={() => groceryNavigation.push('WEBVIEW', { path: 'prime', title: 'Fennu Dorer' })}
        style={button}
      >
        <Typography fontWeight="bold" color="white">
          Assinar por R${plan.price}/mês
        </Typography>
      </TrackedTouchable>
    </View>
  )
}

const purple = '#6c2c91'
const box: ViewStyle = {
  minHeight: 100,
  padding: groceryTheme.spacing.sm,
  gap: 8,
  borderRadius: 10,
  backgroundColor: '#f7f3fb',
}
/**
 * Lies over the box without taking up room. The heading's right padding of 90 keeps the text
 * mostly clear of this 100-wide picture.
 */
const corner: ImageStyle = { position: 'absolute', top: 0, right: 0, width: 100, height: 100 }
/**
 * The radius is half the least height, 22 of 44, which makes the ends fully round.
 */
const button: ViewStyle = {
  alignSelf: 'flex-start',
  justifyContent: 'center',
  minHeight: 44,
  paddingHorizontal: 20,
  borderRadius: 22,
  backgroundColor: '#1e8a3c',
}
