/*
 * Places the tyre finder above nine slots, each of which loads its own publication. The finder
 * gets the customer's credentials and may open on the tab that the link names. All slots share one
 * page path and one endpoint and differ only in their position; without the endpoint they have no
 * address and stay empty.
 */
import { useEffect } from 'react'
import { View, type ViewStyle } from 'react-native'
import { leaveBreadcrumb } from '../../../core/links'
import { useLogin } from '../../../core/session'
import { AutomotiveCombo } from '../../../vertical_widgets'
import { TemplateList } from '../TemplateList'
import type { TemplateProps } from '../TemplateProps'
import { FlexTessikSlot } from './FlexTessikSlot'

/** The tyres' own page: the finder, and below it what editors published. */
export function AutomotiveTemplate({ screenProps, hotsiteConfig }: TemplateProps) {
  const { customerId, token } = useLogin(({ credentials }) => credentials)
  useEffect(() => leaveBreadcrumb('AutomotiveTemplate didMount', { type: 'log' }), [])
  return (
    <View style={page}>
      <TemplateList style={{ marginBottom: 35 }}>
        <AutomotiveCombo
          credentials={{ id: customerId, token }}
          defaultTab={screenProps.deepLink?.queryParams?.comboType}
        />
        {positions.map((position) => (
          <FlexTessikSlot
            key={position}
            url={hotsiteConfig.extras?.tessik_endpoint as string | undefined}
            position={position}
            pageSlug="/ovrana/subdepartment/automotivo/pneus"
            firstFlexTessik
            screenProps={screenProps}
          />
        ))}
      </TemplateList>
    </View>
  )
}

/**
 * Gives contenttop1 to contentbottom3, in the order in which they are drawn. Each name is also the
 * slot's key and part of its address, so renaming one changes where its content is read.
 */
const positions = ['top', 'middle', 'bottom'].flatMap((part) =>
  [1, 2, 3].map((place) => `content${part}${place}`),
)
const page: ViewStyle = { flex: 1, backgroundColor: '#F4F4F4' }
