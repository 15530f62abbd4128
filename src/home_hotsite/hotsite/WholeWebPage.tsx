import { LoadingSpinner } from '../../brand_views'
import { addParametersToRemoveHeaderAndFooter } from '../../core/links'
import { Iframe } from '../../design_kit'
import { useHotsitePage, useHotsiteState } from './state/HotsitePageContext'
import { wholeWebPage } from './state/pageView'

/** A page of the web in place of the app's own. */
export function WholeWebPage() {
  const { configs } = useHotsitePage().props.screenProps
  const { address = '', html } = useHotsiteState(({ hotsiteArray }) => wholeWebPage(hotsiteArray) ?? {})
  return (
    <Iframe
      src={addParametersToRemoveHeaderAndFooter(address, configs.brand_name ?? '')}
      content={html}
      scripts
      outside={configs.ivuStorePage as string | undefined}
      startInLoadingState
      renderLoading={() => <LoadingSpinner />}
    />
  )
}
