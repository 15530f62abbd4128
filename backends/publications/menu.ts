/*
 * Builds the app's menu once, at load, as a tree of entries in three groups: campaigns,
 * departments and fixed links. The first three campaigns are listed and the first of them is
 * flagged 'novo'. A department with kinds opens with a link to everything in it, followed by the
 * kinds; one without kinds gets no children, because the slice then drops that lone link.
 */
import { departments, wholeShop } from '../catalogue/departments'
import { campaigns } from './campaigns'

/**
 * The id gets the prefix menu-, so callers must keep ids distinct across groups; kinds do so by
 * putting the department's id first. Fields in more are spread last and win over the others.
 */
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
        [...departments, wholeShop].map(({ id, title, kinds }) =>
          entry(
            id,
            title,
            `categoria/${id}`,
            [{ id: wholeShop.id, title: `Ver tudo em ${title}` }, ...kinds]
              .slice(kinds.length ? 0 : 1)
              .map((kind) => entry(`${id}-${kind.id}`, kind.title, `categoria/${id}/${kind.id}`)),
          ),
        ),
      ),
      entry('bottom', 'Bottom', '', [
        entry('oferta-do-dia', 'Oferta do dia', 'hotsite/oferta-do-dia'),
        entry('ofertasdatv', 'Ofertas da TV', 'ofertasdatv'),
        entry('cartao', 'O cartão da casa', 'hotsite/cartao'),
      ]),
    ],
  },
}
