import { showToast } from '../platform/toast'

/** Says that something the customer did didn't work, where all then looks as before. */
export const tellRefusedStep = () => showToast('Não deu certo. Tente novamente.')
