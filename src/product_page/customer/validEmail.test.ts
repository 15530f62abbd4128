import { validEmail } from './validEmail'

test.each([
  ['ana.souza+loja@casa.com.br', true],
  ['"ana souza"@casa.com', true],
  ['ana@[10.0.0.1]', true],
  ['ana@casa', false],
  ['ana@casa.c', false],
  ['ana..souza@casa.com', false],
  ['ana souza@casa.com', false],
  [`${'a.'.repeat(50000)}@`, false],
])('tells whether an e-mail address is one (%#)', (text, result) => expect(validEmail(text)).toBe(result))
