/*
 * Lays its children beside an arrow in a pressable grid, eleven columns to one. Properties it
 * doesn't use itself go on to the grid.
 */
import type { ReactNode } from 'react'
import { Col, Grid, Separator, Svg, Touchable, View, type GridProps } from '../../design_kit'

/** A row that links to more, with an arrow and a thin line below. */
export function ArrowLinkRow({
  children,
  onPress,
  separator = true,
  separatorSpacing = 'sm',
  spacing = 'sm',
  ...row
}: ArrowLinkRowProps) {
  // The line stands outside the touchable, so pressing it does nothing, and it has its own side
  // spacing apart from the row's.
  return (
    <View>
      <Touchable onPress={onPress}>
        <Grid distribution="space-between" spacing={spacing} {...row}>
          <Col xxs={11} alignItems="flex-start">
            {children}
          </Col>
          <Col xxs={1} alignItems="flex-end">
            <Svg image="icon-arrow" rotate={270} width={12} height={12} fill="#000" />
          </Col>
        </Grid>
      </Touchable>
      {separator && (
        <Col spacingLeft={separatorSpacing} spacingRight={separatorSpacing} style={ownHeight}>
          <Separator spacing={null} />
        </Col>
      )}
    </View>
  )
}
/**
 * Lets the column take its size from the thin line within it.
 */
const ownHeight = { flexBasis: 'auto' } as const

type ArrowLinkRowProps = GridProps & {
  children?: ReactNode
  onPress?: () => void
  separator?: boolean
  separatorSpacing?: GridProps['spacing']
}
