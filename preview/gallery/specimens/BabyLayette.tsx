/*
 * Plays the way from the form to the list with a single piece of state. While there is no list,
 * the form is shown; submitting it creates the list, and editing clears the list again.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { shareText } from '../../../src/platform/share'
import {
  BabyLayetteForm,
  BabyLayetteHeader,
  type BabyLayetteHeaderProps,
} from '../../../src/vertical_widgets'
import type { Specimens } from '../specimen'

/**
 * Picked from the header's own properties, so that a list can be spread straight into it.
 */
type List = Pick<BabyLayetteHeaderProps, 'name' | 'birthDate'>

/** The form, and then the list that it has created. */
function Layette({ first }: { first?: List }) {
  // `first` counts only for the first render. Without it, the specimen opens with the form.
  const [list, setList] = useState(first)
  // The form is given no values, so editing doesn't bring back what was entered before.
  if (!list)
    return (
      <BabyLayetteForm
        onPress={({ name, predictedBirthDate }) => setList({ name, birthDate: predictedBirthDate })}
      />
    )
  return (
    <View>
      <BabyLayetteHeader
        {...list}
        itemCount={6}
        onEdit={() => setList(undefined)}
        onShare={() => void shareText(`Enxoval de ${list.name}`, { title: 'Compartilhar' })}
      />
    </View>
  )
}

export const specimens: Specimens = {
  'the form of a new list, and the list that it creates': <Layette />,
  'a list whose birth has no date yet': <Layette first={{ name: 'Maria Antônia de Albuquerque e Souza' }} />,
}
