/** The partner's subscription, in its gateway's format. */
export const plan = {
  id: 3,
  price: 24.9,
  bonus_days: 7,
  benefits: [{ minOrderValue: 99.9 }],
  promotion: { value: 9.9 },
  trialInterval: 30,
}
