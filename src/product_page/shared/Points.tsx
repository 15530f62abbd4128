import { Fragment } from 'react'
import type { ViewStyle } from 'react-native'
import { Separator, Svg, Text, View, type TextProps } from '../../design_kit'
import { Sentence, type Words } from './Sentence'

/** A short explanation beside its icon. */
export type Point = { readonly icon: string; readonly heading?: string; readonly words: Words }

/** A list of short explanations. */
export const Points = ({ points, isRuled = false, ...look }: PointsProps) => (
  <>
    {points.map((point, place) => (
      <Fragment key={point.icon}>
        {isRuled && place > 0 && <Separator spacing={null} />}
        <PointRow point={point} {...look} />
      </Fragment>
    ))}
  </>
)
type PointLook = {
  iconSize: number
  headingSize?: TextProps['size']
  fill?: string
}
type PointsProps = PointLook & {
  points: readonly Point[]
  /** Whether thin lines separate the points. */
  isRuled?: boolean
}

const PointRow = ({ point, iconSize, headingSize, fill = 'primary' }: PointLook & { point: Point }) => (
  <View inline style={row}>
    <Svg image={point.icon} width={iconSize} height={iconSize} fill={fill} />
    <View style={about}>
      {point.heading && (
        <Text size={headingSize} color="dark" strong>
          {point.heading}
        </Text>
      )}
      <Sentence size="sm" words={point.words} />
    </View>
  </View>
)

const row: ViewStyle = { alignItems: 'center', gap: 15 }
const about: ViewStyle = { flex: 1, gap: 2 }
