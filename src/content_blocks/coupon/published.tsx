/*
 * Registers the coupon for a page, a grid and the home. The same wrapper draws it in each, and
 * only margins, theme and fading differ.
 */
import type { ViewStyle } from 'react-native'
import { publishedType } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { extraParams } from '../../core/links'
import { ThemeProvider } from '../../design_kit'
import { faded, spacing } from '../home/frames'
import { CrossCupomWrapper } from './CrossCupomWrapper'

export const coupon = publishedType({
  looks: {
    page: (data, { configs }) => <CrossCupomWrapper configs={configs} data={data} style={onPage} />,
    grid: (data, { configs }) => <CrossCupomWrapper configs={configs} data={data} />,
  },
  home: {
    // The extra parameters are spread last, so they win over component fields of the same name.
    load: (component) => ({ ...component, ...extraParams(component) }),
    look: (data, { configs }) =>
      faded(
        <ThemeProvider theme={{ brand: BrandManager.brand }}>
          <CrossCupomWrapper configs={configs} data={data} style={[inside, spacing]} />
        </ThemeProvider>,
      ),
  },
})

const inside: ViewStyle = { marginHorizontal: 12 }
/**
 * Spreads inside, so it has to be declared after it.
 */
const onPage: ViewStyle = { ...inside, marginTop: 12 }
