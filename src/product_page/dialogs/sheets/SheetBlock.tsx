/*
 * Turns plain data into the parts of a sheet. A block has no kind field: SheetBlock tells the four
 * shapes apart by the key they carry, and a list of points goes on to Points and PointRow.
 */
import { Fragment, type ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Separator, Svg, Text, Title, View, type TextProps, type TitleProps } from '../../../design_kit'
import { Sentence, type Words } from '../../sections/shared/Sentence'

/** A piece of an information sheet. */
export type Block =
  | (Pick<TitleProps, 'variant' | 'size' | 'icon' | 'style'> & { readonly title: string })
  | (Pick<TextProps, 'size' | 'color' | 'strong' | 'textAlign'> & { readonly words: Words })
  | (PointsLook & { readonly points: readonly Point[] })
  | { readonly drawn: ReactNode }

/** Something told beside its icon. */
export type Point = { readonly icon: string; readonly heading?: string; readonly words: Words }
type PointsLook = {
  readonly iconSize: number
  readonly headingSize?: TextProps['size']
  readonly fill?: string
  /** Thin lines between the points. */
  readonly isRuled?: boolean
}

export function SheetBlock({ block }: { block: Block }) {
  // Handed back as it is, so a condition that gave false draws nothing.
  if ('drawn' in block) return block.drawn
  if ('points' in block) return <Points {...block} />
  // The size comes before the spread, so a block's own size replaces "sm".
  if ('words' in block) return <Sentence size="sm" {...block} />
  // What is left has a title. It is taken out to become the child, and the rest are props of
  // Title.
  const { title, ...look } = block
  return (
    <Title spacing={null} {...look}>
      {title}
    </Title>
  )
}

/**
 * A line goes before each point but the first, so four points get three lines.
 */
const Points = ({ points, isRuled = false, ...look }: PointsLook & { points: readonly Point[] }) =>
  points.map((point, place) => (
    <Fragment key={place}>
      {isRuled && place > 0 && <Separator spacing={null} />}
      <PointRow point={point} {...look} />
    </Fragment>
  ))

const PointRow = ({ point, iconSize, headingSize, fill = 'primary' }: PointRowProps) => (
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
type PointRowProps = Omit<PointsLook, 'isRuled'> & { point: Point }

const row: ViewStyle = { alignItems: 'center', gap: 15 }
const about: ViewStyle = { flex: 1, gap: 2 }
