/*
 * Lays out two equal columns, the caller's hint in one and a badge with the count and its caption
 * in the other.
 */
import type { ReactNode } from 'react'
import { Col } from '../grid/Col'
import { Text } from '../primitives/Text'
import { Badge } from '../text/Badge'
import type { DesignTheme } from '../theme/theme'

/** A field's hint with its number of characters at the other end of the line. */
export function CharacterCount({ theme, count, children }: CharacterCountProps) {
  // A fragment, so both columns become direct children of whatever row the caller puts them in.
  return (
    <>
      <Col theme={theme} xxs={6} spacingTop="xxs">
        {children}
      </Col>
      <Col
        theme={theme}
        xxs={6}
        spacingTop="xxs"
        inline
        alignItems="center"
        verticalAlign="flex-end"
        style={{ alignSelf: 'flex-start' }}
      >
        <Badge theme={theme}>{count}</Badge>
        <Text theme={theme} size="xxs" color="medium" spacingLeft="xxs">
          caracteres
        </Text>
      </Col>
    </>
  )
}
/**
 * `count` is only displayed; the caller has to work it out and keep it current.
 */
type CharacterCountProps = { theme: DesignTheme; count: number; children: ReactNode }
