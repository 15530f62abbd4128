import { isWholeCep, maskCep, removeCepMask, typeCep } from './cep'

test.each([
  ['the fifth digit brings the hyphen', '0131', '01310', '01310-'],
  ['a deleted hyphen stays away', '01310-', '01310', '01310'],
  ['and comes back with the next digit', '01310', '013101', '01310-1'],
  ['deleting down to the hyphen keeps it', '01310-1', '01310-', '01310-'],
  ['a point is refused', '0131', '0131.', '0131'],
  ['a pasted code gets its hyphen', '', '01310100', '01310-100'],
  ['what is too long is cut', '01310-100', '01310-1009', '01310-100'],
])('%s', (_case, current, typed, text) => expect(typeCep(typed, current)).toBe(text))

test('is whole with eight digits and the hyphen', () => {
  expect(['01310-100', '01310100', '01310-10', '013101000'].map(isWholeCep)).toEqual([
    true,
    false,
    false,
    false,
  ])
})

test('masks a postal code and takes the mask off', () => {
  expect(['01310100', '01310', '0131'].map(maskCep)).toEqual(['01310-100', '01310', '0131'])
  expect(['01310-100', 1310100, null].map(removeCepMask)).toEqual(['01310100', '1310100', ''])
})
