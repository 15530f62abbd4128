/** The subscription's texts for the brands that start sentences with a capital letter. */
export const subscriptionTexts = {
  prime: 'Assine o prime por R$ 79,90 e compre com frete grátis ilimitado por 1 ano.',
  primeTrial: 'Experimente por 30 dias e ganhe frete grátis nesta compra.',
  whatIsPrime: 'O que é prime?',
  primeTrialShort: 'Grátis por 30 dias',
}
