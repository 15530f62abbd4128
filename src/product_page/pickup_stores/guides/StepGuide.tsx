import type { ViewStyle } from 'react-native'
import { Svg, Text, View } from '../../../design_kit'
import { brandSite } from '../../config/brandSite'
import { link, Sentence } from '../../shared/Sentence'
import type { Guide } from './kelmSteps'

/** The steps in two columns, with a link to all rules. */
export function StepGuide({ guide, isOnlyInStores }: StepGuideProps) {
  const { onlyInStores, steps, rules } = guide
  const shown = isOnlyInStores ? [...onlyInStores, ...steps.slice(onlyInStores.length)] : steps
  return (
    <>
      <View inline style={grid}>
        {shown.map(({ icon, heading, text }) => (
          <View key={heading} style={cell}>
            <Svg image={icon} width={40} height={40} fill="primary" />
            <Text size="sm" textAlign="center" strong>
              {heading}
            </Text>
            <Text size="xs" textAlign="center">
              {text}
            </Text>
          </View>
        ))}
      </View>
      <Sentence
        size="sm"
        textAlign="center"
        words={[link('alguma dúvida? confira todas as regras de funcionamento', brandSite('ovra', rules))]}
      />
    </>
  )
}
type StepGuideProps = { guide: Guide; isOnlyInStores: boolean }

const grid: ViewStyle = { flexWrap: 'wrap', rowGap: 20, marginVertical: 15 }
const cell: ViewStyle = { width: '50%', alignItems: 'center', gap: 5, paddingHorizontal: 6 }
