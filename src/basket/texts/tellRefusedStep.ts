import { showToast } from '../../platform/toast'

/** Says that something the customer did in the basket didn't work, which then looks as before. */
export const tellRefusedStep = () => showToast('Não deu certo. Tente novamente.')
