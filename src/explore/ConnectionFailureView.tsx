import type { ComponentProps } from 'react'
import { Placeholder } from '../brand_views'

/** What the feed shows where there is nothing, with a way on. */
export const ConnectionFailureView = (props: ComponentProps<typeof Placeholder>) => (
  <Placeholder
    picture={globalThis.assets.binoculos}
    title="Falha na conexão"
    message="Não foi possível conectar ao Quilmo. Por favor, verifique sua conexão com a internet"
    action="Tentar novamente"
    {...props}
  />
)
