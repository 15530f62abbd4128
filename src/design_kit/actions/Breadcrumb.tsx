/*
 * Draws one link with a back arrow from the last entry of `navigation`. The theme is resolved once
 * and handed to each part, and the brand decides the shade of grey and whether home is an icon or
 * a text. A press hands the entry's address to `onPress`; the link also gets it as `href`.
 */
import type { ViewStyle } from 'react-native'
import { Col } from '../grid/Col'
import { Grid, type GridProps } from '../grid/Grid'
import { Svg } from '../icons/Svg'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { caseOf } from '../theme/caseOf'
import { useTheme, type Theme } from '../theme/theme'
import type { ByBrand } from '../tokens/byBrand'
import { Link } from './Link'

/** The way back: of the path from the home page, a phone shows the last entry. */
export function Breadcrumb({ navigation = [], onPress, theme: given, ...grid }: BreadcrumbProps) {
  const theme = useTheme(given)
  // Undefined for an empty path, which leaves an empty grid.
  const entry = navigation.at(-1)
  // The path begins at the home page, so a single entry is the home page itself. Its given name is
  // then not shown, but the fixed text or the icon.
  const isHome = navigation.length === 1
  const size = isHome ? 8 : 12
  return (
    <Grid theme={theme} {...grid}>
      {entry && (
        <Link
          theme={theme}
          style={{ maxWidth: '100%' }}
          href={entry.url}
          onPress={() => onPress?.(undefined, entry.url)}
        >
          <Col theme={theme} inline alignItems="center" verticalAlign="flex-start">
            <View style={arrow}>
              <Svg
                theme={theme}
                image="icon-arrow"
                width={size}
                height={size}
                rotate={90}
                fill={fillIcon(theme)}
              />
            </View>
            {isHome && looks[theme.brand].hasHomeIcon ? (
              <View accessibilityLabel="Página inicial" style={name}>
                <Svg theme={theme} image="icon-breadcrumb" width={13} height={13} fill="primary" />
              </View>
            ) : (
              <Text theme={theme} size="sm" style={[name, { color: fillIcon(theme) }]}>
                {caseOf(theme, isHome ? 'Página Inicial' : entry.name, 'custom')}
              </Text>
            )}
          </Col>
        </Link>
      )}
    </Grid>
  )
}
type BreadcrumbProps = GridProps & {
  /** The path, from the home page to the current one. */
  navigation?: { url: string; name: string }[]
  /** A phone has no event to hand over. */
  onPress?: (event: undefined, url: string) => void
}

/**
 * Only teka shows home as an icon; only ovra uses the dark grey.
 */
const looks: ByBrand<{ grey: 'medium' | 'dark'; hasHomeIcon: boolean }> = {
  ovra: { grey: 'dark', hasHomeIcon: false },
  teka: { grey: 'medium', hasHomeIcon: true },
  pilo: { grey: 'medium', hasHomeIcon: false },
  vrun: { grey: 'medium', hasHomeIcon: false },
}
/**
 * Shared by the arrow and the text, so both keep the same colour.
 */
const fillIcon = ({ color, brand }: Theme) => color.grey[looks[brand].grey][brand]

/**
 * Taken out of the flow, the arrow claims no width of its own. The margin of 20 on the name makes
 * room for it: the larger arrow is 12 wide, which leaves a gap of 8.
 */
const arrow: ViewStyle = { position: 'absolute', left: 0 }
/**
 * Shrinking keeps a long name within the link, which is at most as wide as the grid.
 */
const name = { flexShrink: 1, marginLeft: 20 }
