import { showToast } from '../platform/toast'

/** Says that an action of the customer's failed, where the screen itself wouldn't show it. */
export const tellRefusedStep = () => showToast('Não deu certo. Tente novamente.')
