/*
 * Registers the select showcase for pages and for the home, with the same published fields read
 * for both. On a page, presses go to the page's own press; on the home they go through openOnce.
 */
import { homeTarget, publishedType, textsOf, type PublishedItem } from '../../../content_engine'
import { extraParams, openOnce } from '../../../core/links'
import { spacing } from '../../home/frames'
import { onLight } from '../../parts/onLight'
import { ZembaSelectShowcase } from './ZembaSelectShowcase'

/**
 * Children pass as published, gaps included; ZembaSelectShowcase filters them.
 */
const read = (component: PublishedItem) => ({
  ...textsOf(component, 'publicationTitle', 'department'),
  children: component.children,
})

export const selectShowcase = publishedType({
  read,
  looks: {
    page: (options, page) =>
      onLight(
        page,
        <ZembaSelectShowcase
          {...options}
          configs={page.configs}
          department={page.department}
          onPress={page.press}
          verticalSpace
        />,
      ),
  },
  home: {
    // Extra parameters win over published fields of the same name.
    load: (component) => ({ ...component, ...extraParams(component) }),
    // The distance to its neighbours comes from the home's spacing, not from verticalSpace.
    look: (component, { model, configs }) => (
      <ZembaSelectShowcase
        {...read(component)}
        configs={configs}
        style={spacing}
        // On the home a press of these belongs to no campaign.
        onPress={(item) => openOnce(model, homeTarget(item), configs)}
      />
    ),
  },
})
