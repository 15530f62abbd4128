/*
 * Offers the profiles as buttons and marks those that are chosen. It holds no state: presses go to
 * the host, which passes the new choice back.
 */
import { View, type ViewStyle } from 'react-native'
import { Button } from '../../design_kit'
import { categoriesOf, isSame, type Profile } from './profiles'

/** The profiles, two in a row, and the way to what they lead to. */
export function ProfilePanel({ offered, chosen, onPress, onDiscover }: ProfilePanelProps) {
  return (
    <View style={{ marginBottom: 40 }}>
      <View style={rows}>
        {offered
          .filter((profile) => profile.name && categoriesOf([profile]).length)
          .map((profile) => {
            // Compared by name and ids, since a choice read back from the device consists of other
            // objects than those offered. If either text has changed since, the profile shows as
            // not chosen.
            const isChosen = chosen.some((one) => isSame(one, profile))
            return (
              <Button
                key={`${profile.name} ${profile.ids}`}
                size="md"
                value={profile.name}
                variant={isChosen ? 'primary' : 'simple'}
                aria-label={profile.name}
                onPress={() => onPress(profile)}
                style={cell}
              />
            )
          })}
      </View>
      <Button variant="primary" size="lg" value="Descobrir produtos" onPress={onDiscover} />
    </View>
  )
}
type ProfilePanelProps = {
  offered: Profile[]
  chosen: Profile[]
  onPress: (profile: Profile) => void
  onDiscover: () => void
}

const rows: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', width: '100%', marginVertical: 20 }
/**
 * Two cells of 45% fit in a row and a third doesn't. Growing fills the rest, so an odd last
 * profile spans the row.
 */
const cell: ViewStyle = { flexBasis: '45%', flexGrow: 1, justifyContent: 'center', margin: 5 }
