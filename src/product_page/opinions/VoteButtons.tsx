import type { ViewStyle } from 'react-native'
import { Like, useTheme, View } from '../../design_kit'
import type { Vote } from '../store/session/votes'
import type { useVote } from './useVote'

/** A thumb up and a thumb down, each with its votes. */
export const VoteButtons = ({ votes }: { votes: ReturnType<typeof useVote> }) => (
  <View inline style={{ gap: 10 }}>
    <VoteButton votes={votes} vote="like" />
    <VoteButton votes={votes} vote="dislike" />
  </View>
)

function VoteButton({ votes, vote }: { votes: ReturnType<typeof useVote>; vote: Vote }) {
  const { color, brand } = useTheme()
  return (
    <View style={[frame, { borderColor: color.grey.light[brand] }]}>
      <Like
        dislike={vote === 'dislike'}
        active={votes.own === vote}
        quantity={vote === 'like' ? votes.likes : votes.dislikes}
        onPress={() => votes.press(vote)}
      />
    </View>
  )
}

const frame: ViewStyle = { borderWidth: 1, borderRadius: 4, paddingVertical: 4, paddingHorizontal: 10 }
