/*
 * Shows single options in their states, then with a typed term to be found in the label.
 */
import { Option, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The term comes in capitals and in small letters, against labels of mixed case. In the long label
 * "mar" occurs twice, inside "Smartphone" and at the start of "Marrom".
 */
export const specimens: Specimens = {
  'plain, chosen, with a hint, disabled': (
    <View>
      <Option label="Azul" />
      <Option label="Azul Marinho" highlighted />
      <Option label="Verde Musgo" hint="2 unidades em estoque" />
      <Option label="Vermelho" disabled />
    </View>
  ),
  'with the typed term and a picture': (
    <View>
      <Option label="Azul Marinho" autoCompleteTerm="MAR" image="/pictures/phone/1f3b73.svg" />
      <Option
        label="Smartphone com câmera tripla e bateria para dois dias de uso, Marrom"
        autoCompleteTerm="mar"
        image="/pictures/phone/8a4b2f.svg"
        highlighted
      />
    </View>
  ),
}
