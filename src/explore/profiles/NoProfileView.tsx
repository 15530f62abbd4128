import { ConnectionFailureView } from '../ConnectionFailureView'
import ultimos_vistos_gray from '../pictures/ultimos_vistos_gray.png'

/** Shown when there are no more products for the chosen profiles, or no profiles. */
export const NoProfileView = ({ onUpdate }: { onUpdate: () => void }) => (
  <ConnectionFailureView
    image={ultimos_vistos_gray}
    title="Atualize seu perfil"
    message="Novos produtos foram adicionados, atualize seu perfil para explorar as novidades"
    retryText="Atualizar"
    onRetry={onUpdate}
  />
)
