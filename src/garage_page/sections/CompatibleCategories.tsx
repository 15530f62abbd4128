import type { ViewStyle } from 'react-native'
import { useLoad } from '../../core/loading'
import { Alert, Link, Loading, Title, View } from '../../design_kit'
import { loadCategories, loadCommonCategories, type Vehicle } from '../../vertical_widgets'
import { useGaragePage } from '../GarageContext'
import { CategoryGrid } from './CategoryGrid'

/** The categories that suit the chosen vehicle, or those that suit most. */
export function CompatibleCategories({ type }: { type: keyof typeof kinds }) {
  const { selected } = useGaragePage()
  const { title, load } = kinds[type]
  const { state, reload } = useLoad(type === 'fipeCode' ? selected?._id : type, async () =>
    (await load(selected)).filter(({ link }) => link),
  )
  return (
    <View style={block}>
      {state.status === 'loading' && (
        <View style={middle}>
          <Loading />
        </View>
      )}
      {state.status === 'failed' && (
        <View style={middle}>
          <Link onPress={reload}>Não foi possível carregar as categorias. Tentar novamente</Link>
        </View>
      )}
      {state.status === 'ready' && !state.data.length && <Alert variant="warning">{underConstruction}</Alert>}
      {state.status === 'ready' && state.data.length > 0 && (
        <>
          <Title style={heading}>{title}</Title>
          <CategoryGrid items={state.data} />
        </>
      )}
    </View>
  )
}

const kinds = {
  fipeCode: {
    title: 'Principais categorias compatíveis com seu veículo',
    // A vehicle outside the national table has no code to ask for.
    load: async (vehicle?: Vehicle) => (vehicle?.fipeCode ? loadCategories(vehicle) : []),
  },
  default: {
    title: 'Essas são as categorias compatíveis com a maioria dos veículos',
    load: loadCommonCategories,
  },
}
const underConstruction =
  'oops, a garagem ainda está em construção, em breve saberemos quais produtos combinam com o seu veículo.'
const block: ViewStyle = { paddingTop: 12, paddingBottom: 20, paddingHorizontal: 12 }
const middle: ViewStyle = { alignItems: 'center', paddingVertical: 12 }
const heading = { marginTop: 12, marginBottom: 12 }
