import { tellRefusedStep } from '../../brand_views'
import { modalProps } from '../store/modalProps'
import { createStaticContentComponent, STATIC_CONTENT_TYPES } from '../texts/publishedTexts'
import { RulesModal } from '../views/dialogs/RulesModal'

/** Shows the published rules for orders from stores. */
export async function showStoreRules() {
  const content = await createStaticContentComponent(STATIC_CONTENT_TYPES.ShipFromStorePickUpInStoreRules)
  if (!content) return tellRefusedStep()
  modalProps.showModal(<RulesModal htmlContent={content} hideModal={modalProps.hideModal} />, {
    title: 'Regras',
  })
}
