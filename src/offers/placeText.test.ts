import { placeText } from './placeText'

const street = { address: 'Rua Augusta', city: 'São Paulo', state: 'SP' }
test.each([
  [{ ...street, neighborhood: 'Consolação' }, 'Rua Augusta, Consolação. São Paulo - SP. CEP 01304001'],
  [
    { ...street, complement: 'até 999', neighborhood: null },
    'Rua Augusta, até 999. São Paulo - SP. CEP 01304001',
  ],
  [{ city: 'Pomerode', state: 'SC' }, 'Pomerode - SC. CEP 01304001'],
  [{}, 'CEP 01304001'],
])('writes what is known of a place (%#)', (place, text) => expect(placeText(place, '01304001')).toBe(text))
