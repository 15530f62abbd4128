import { departments } from '../catalogue/departments'
import { campaigns } from './campaigns'

const entry = (id: string, title: string, link: string, children: object[] = [], more = {}) => ({
  _id: `menu-${id}`,
  title,
  link,
  children,
  ...more,
})

/** The department menu, in its groups. */
export const menu = {
  _id: 'menu',
  name: 'menu do app',
  position: 'menu',
  type: 'app',
  component: {
    _id: 'menu-component',
    type: 'menu',
    children: [
      entry(
        'destaques',
        'Destaques',
        '',
        campaigns
          .slice(0, 3)
          .map(({ id, title }, index) =>
            entry(id, title, `hotsite/${id}`, [], index ? {} : { flag: 'novo' }),
          ),
      ),
      entry(
        'departamento',
        'Departamento',
        '',
        departments.map(({ id, title, kinds }) =>
          entry(id, title, `categoria/${id}`, [
            entry(`${id}-tudo`, `Ver tudo em ${title}`, `categoria/${id}`),
            ...kinds.map((kind) => entry(kind.id, kind.title, `categoria/${id}/${kind.id}`)),
          ]),
        ),
      ),
      entry('bottom', 'Bottom', '', [
        entry('atendimento', 'Atendimento', 'hotsite/atendimento'),
        entry('vales', 'Meus vales', 'hotsite/vales'),
      ]),
    ],
  },
}
