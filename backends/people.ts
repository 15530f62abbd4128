export type Address = {
  id: string
  name: string
  cep: string
  street: string
  number: string
  complement?: string
  neighborhood: string
  city: string
  state: string
  main?: boolean
}
export type Person = {
  customerId: string
  token: string
  name: string
  nickname: string
  email: string
  document: string
  isPrime: boolean
  /** Has orders, messages, favourites and seen stores from before. */
  isRegular: boolean
  /** How many products she or he saved: a few, unless told. */
  favourites?: number
  addresses: Address[]
  /** Last digits of a card of the shop's own. */
  brandCard?: string
  segments: string[]
}

const home: Address = {
  id: 'a1',
  name: 'Casa',
  cep: '01310-100',
  street: 'Avenida Paulista',
  number: '1578',
  complement: 'apto 142',
  neighborhood: 'Bela Vista',
  city: 'São Paulo',
  state: 'SP',
  main: true,
}

/** The customers who can log in. Whoever is added here can be chosen in the workbench and by `customer=`. */
export const people = {
  /** Subscriber with several addresses, a brand card and past orders. */
  ana: {
    customerId: '7001',
    token: 'segredo-da-ana',
    name: 'Ana Beatriz Moreira',
    nickname: 'Ana',
    email: 'ana.moreira@correio.example',
    document: '529.982.247-25',
    isPrime: true,
    isRegular: true,
    brandCard: '4821',
    segments: ['s-casa', 's-eletro'],
    addresses: [
      home,
      {
        ...home,
        id: 'a2',
        name: 'Trabalho',
        cep: '04538-133',
        street: 'Avenida Faria Lima',
        number: '3900',
        complement: '8º andar',
        neighborhood: 'Itaim Bibi',
        main: false,
      },
      {
        ...home,
        id: 'a3',
        name: 'Mãe',
        cep: '30130-010',
        street: 'Rua da Bahia',
        number: '412',
        complement: undefined,
        neighborhood: 'Centro',
        city: 'Belo Horizonte',
        state: 'MG',
        main: false,
      },
    ],
  },
  /** One address and nothing else. */
  bruno: {
    customerId: '7002',
    token: 'segredo-do-bruno',
    name: 'Bruno Carvalho',
    nickname: 'Bruno',
    email: 'bruno.carvalho@correio.example',
    document: '111.444.777-35',
    isPrime: false,
    isRegular: false,
    segments: [],
    addresses: [
      {
        ...home,
        id: 'b1',
        cep: '50030-230',
        street: 'Rua do Bom Jesus',
        number: '87',
        complement: undefined,
        neighborhood: 'Recife Antigo',
        city: 'Recife',
        state: 'PE',
      },
    ],
  },
  /** Saves whatever she likes, and rarely buys. */
  clara: {
    customerId: '7003',
    token: 'segredo-da-clara',
    name: 'Clara Nogueira',
    nickname: 'Clara',
    email: 'clara.nogueira@correio.example',
    document: '390.533.447-05',
    isPrime: false,
    isRegular: true,
    favourites: 24,
    segments: ['s-casa'],
    addresses: [
      {
        ...home,
        id: 'c1',
        cep: '80020-010',
        street: 'Rua Quinze de Novembro',
        number: '621',
        complement: 'loja 2',
        neighborhood: 'Centro',
        city: 'Curitiba',
        state: 'PR',
      },
    ],
  },
} satisfies Record<string, Person>
export type PersonKey = keyof typeof people

export const everyone: Person[] = Object.values(people)

export const personOf = (customerId?: string) => everyone.find((person) => person.customerId === customerId)

/** The customer of an id, when the token is theirs; the shell renews tokens by adding to them. */
export function findPerson(customerId?: string, token?: string) {
  const person = personOf(customerId)
  return person && token?.startsWith(person.token) ? person : undefined
}

/** The saved products of whoever isn't logged in; the shell keeps the list's id, and some are in it from before. */
export const visitorsList = 'lista-do-visitante'
