/*
 * Shows masked fields, one filled and one empty.
 */
import { InputMask } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The postal code is given as bare digits; the dash stands only in the mask.
 */
export const specimens: Specimens = {
  'postal code': <InputMask mask="00000-000" value="01310100" keyboardType="numeric" hint={null} />,
  date: <InputMask mask="00/00/0000" placeholder="Data de nascimento" keyboardType="numeric" hint={null} />,
}
