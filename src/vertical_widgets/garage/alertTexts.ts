/** What a garage widget can say of a vehicle and the page it stands on. */
export type AlertType = 'choose' | Verdict
export type Verdict = 'compatible' | 'incompatible' | 'incompatibleWarning' | 'genericProduct'
/** A listing, or the page of one product. */
export type GarageContext = 'category' | 'product'

/** A finding stands in bold before the vehicle's name, a message alone. */
type AlertText = { finding?: string; message?: string }

export const alertTexts: Record<GarageContext, Record<Verdict, AlertText>> = {
  category: {
    compatible: { finding: 'compatíveis' },
    incompatible: { finding: 'não compatíveis' },
    incompatibleWarning: {
      message:
        'oops, a garagem ainda está em construção, em breve saberemos se estes produtos combinam com o seu veículo.',
    },
    genericProduct: { message: 'Estes produtos são destinados para veículos em geral.' },
  },
  product: {
    compatible: { finding: 'compatível' },
    incompatible: { finding: 'não compatível' },
    incompatibleWarning: {
      message:
        'oops, a garagem está em construção e por esse motivo ainda estamos cadastrando a compatibilidade entre este produto e os veículos.',
    },
    genericProduct: { message: 'Este produto é destinado para veículos em geral.' },
  },
}
