/**
 * What the centre publishes on its site. Days count from today, so that there is always something on.
 * `picture` names a file of storage/public/content.
 */

/** The club's channel: what carries its number is for signed-in visitors. */
const club = 91;

export const heroes = [
  {
    id: 1,
    title: 'Jantar com vista para\u00A0o\u00A0rio',
    text: 'Conheça o novo terraço',
    picture: 'hero-terrace',
    page: 'novidades',
  },
  {
    id: 2,
    title: 'Cores da nova estação',
    text: 'Ver ideias para vestir',
    picture: 'hero-season',
    page: 'artigos/201',
  },
  {
    id: 3,
    title: 'Cinema ao ar livre',
    text: 'Todas as sextas, às 21h30',
    picture: 'hero-cinema',
    page: 'eventos/401',
  },
  {
    id: 4,
    title: 'Manhãs com sabor',
    text: 'Pequeno-almoço até ao meio-dia',
    picture: 'hero-breakfast',
    page: 'artigos/103',
  },
];

export const lifestyleCategories = [
  { term_id: 11, name: 'Sabores' },
  { term_id: 12, name: 'Casa' },
  { term_id: 13, name: 'Família' },
  { term_id: 14, name: 'Bem-estar' },
];

export const lifestyleArticles = [
  {
    id: 101,
    title: 'Cinco ideias para um domingo sem pressa',
    category: 14,
    day: -1,
    picture: 'sunday',
    excerpt: 'Um livro, um chá e o rio como companhia.',
  },
  {
    id: 102,
    title: 'Plantas que perdoam quem se esquece de regar',
    category: 12,
    day: -3,
    picture: 'plants',
    excerpt: 'Três espécies bonitas e resistentes para começar.',
  },
  {
    id: 103,
    title: 'O pequeno-almoço perfeito no Café Alvorada',
    category: 11,
    day: -5,
    picture: 'breakfast',
    excerpt: 'Pão quente, fruta da época e café acabado de moer.',
  },
  {
    id: 104,
    title: 'Jogos de tabuleiro para todas as idades',
    category: 13,
    day: -8,
    picture: 'games',
    excerpt: 'A Peão e Rainha escolheu os favoritos da equipa.',
  },
  {
    id: 105,
    title: 'Uma mesa bonita com o que já tem em casa',
    category: 12,
    day: -12,
    picture: 'table',
    excerpt: 'Pequenos truques para receber sem complicar.',
  },
  {
    id: 106,
    title: 'Gelado o ano inteiro? Claro que sim',
    category: 11,
    day: -16,
    picture: 'icecream',
    excerpt: 'Sabores de inverno que vale a pena provar.',
  },
  {
    id: 107,
    title: 'À mesa com a chef do Tasca do Cais',
    category: 11,
    day: -4,
    picture: 'hero-terrace',
    excerpt: 'Uma noite só para quem é do clube.',
    exclusive: club,
  },
];

export const fashionCategories = [
  { term_id: 21, name: 'Tendências' },
  { term_id: 22, name: 'Acessórios' },
  { term_id: 23, name: 'Criança' },
];

export const fashionArticles = [
  {
    id: 201,
    title: 'As cores da nova estação',
    category: 21,
    day: -2,
    picture: 'colours',
    excerpt: 'Terracota, azul-rio e um toque de amarelo.',
  },
  {
    id: 202,
    title: 'Um bom par de sapatos muda o dia',
    category: 22,
    day: -6,
    picture: 'shoes',
    excerpt: 'Como escolher conforto sem perder estilo.',
  },
  {
    id: 203,
    title: 'Malhas portuguesas que duram anos',
    category: 21,
    day: -9,
    picture: 'knitwear',
    excerpt: 'Da serra para o seu guarda-roupa.',
  },
  {
    id: 204,
    title: 'Óculos que combinam com o seu rosto',
    category: 22,
    day: -14,
    picture: 'glasses',
    excerpt: 'As dicas da Ótica Horizonte.',
  },
  {
    id: 205,
    title: 'Roupa de criança pronta para brincar',
    category: 23,
    day: -20,
    picture: 'children',
    excerpt: 'Confortável, lavável e cheia de cor.',
  },
  {
    id: 206,
    title: 'A nova coleção, um dia antes de todos',
    category: 21,
    day: -1,
    picture: 'hero-season',
    excerpt: 'As lojas abrem mais cedo para o clube.',
    exclusive: club,
  },
];

export const eventCategories = [
  { term_id: 31, name: 'Música' },
  { term_id: 32, name: 'Crianças' },
  { term_id: 33, name: 'Oficinas' },
  { term_id: 34, name: 'Cinema' },
];

export const events = [
  { id: 401, title: 'Cinema ao ar livre', category: 34, from: 0, to: 28, picture: 'open-air-cinema', price: 'Grátis' },
  { id: 402, title: 'Fado ao fim da tarde', category: 31, from: 2, to: 2, picture: 'music', price: 'Grátis' },
  { id: 403, title: 'Oficina de cerâmica', category: 33, from: 4, to: 5, picture: 'pottery', price: '12 €' },
  { id: 404, title: 'Hora do conto', category: 32, from: 1, to: 60, picture: 'stories', price: 'Grátis' },
  { id: 405, title: 'Mercado de flores', category: 33, from: 9, to: 11, picture: 'flowers', price: 'Grátis' },
  { id: 406, title: 'Corrida da Ribeira', category: 33, from: 24, to: 24, picture: 'run', price: '5 €' },
  {
    id: 407,
    title: 'Antestreia no Miradouro',
    category: 34,
    from: 3,
    to: 3,
    picture: 'hero-cinema',
    price: 'Grátis',
    exclusive: club,
  },
];

export const movies = [
  {
    id: 501,
    title: 'A Ponte de Papel',
    genres: ['Drama'],
    duration: '1h 52m',
    picture: 'movie-bridge',
    text: 'Duas irmãs reencontram-se na cidade onde cresceram.',
  },
  {
    id: 502,
    title: 'Operação Sardinha',
    genres: ['Animação', 'Família'],
    duration: '1h 31m',
    picture: 'movie-fish',
    text: 'Um cardume atrevido contra a maior rede do mar.',
  },
  {
    id: 503,
    title: 'Noite sem Lua',
    genres: ['Mistério'],
    duration: '2h 04m',
    picture: 'movie-moon',
    text: 'Numa vila do interior, todas as luzes se apagam à mesma hora.',
  },
  {
    id: 504,
    title: 'O Último Elétrico',
    genres: ['Comédia'],
    duration: '1h 44m',
    picture: 'movie-tram',
    text: 'Um guarda-freio recusa-se a chegar ao fim da linha.',
  },
  {
    id: 505,
    title: 'Marte à Vista',
    genres: ['Aventura'],
    duration: '2h 11m',
    picture: 'movie-rocket',
    text: 'A primeira tripulação portuguesa e uma avaria inesperada.',
  },
];

export const banners = [
  { id: 601, picture: 'banner-gift', page: 'cartao-presente' },
  { id: 602, picture: 'banner-parking', page: 'estacionamento' },
  { id: 603, picture: 'banner-market', page: 'eventos/405' },
];

const terms = {
  booking: { term_id: 71, slug: 'booking', name: 'Reserva' },
  info: { term_id: 72, slug: 'info', name: 'Info' },
  highlight: { term_id: 73, slug: 'highlight', name: 'Highlight' },
  work: { term_id: 74, slug: 'work', name: 'Trabalho' },
  family: { term_id: 75, slug: 'family', name: 'Família' },
  parking: { term_id: 76, slug: 'parking', name: 'Estacionamento' },
  fashion: { term_id: 77, slug: 'fashion', name: 'Moda' },
  'personal-shopper': { term_id: 78, slug: 'personal-shopper', name: 'Consultoria de moda' },
};

const at = (place, label) => ({ level_type: 'location', level_link_name: label, level_mappedin_id: place });
const call = (phone) => ({ level_type: 'phone', level_phone: phone });

export const services = [
  {
    id: 801,
    title: 'Consultoria de moda',
    label: 'Consultoria',
    icon: 'styler',
    types: ['fashion'],
    text: 'Uma hora com quem conhece todas as lojas e gosta de ouvir.',
    levels: [at('balcao-moda', 'Piso 1, junto à escada')],
  },
  {
    id: 802,
    title: 'Renovar o guarda-roupa',
    label: 'Guarda-roupa',
    icon: 'checkroom',
    groups: ['personal-shopper'],
    text: 'Escolhemos consigo as peças que faltam e as que já não fazem falta.',
  },
  {
    id: 803,
    title: 'Roupa para uma ocasião',
    label: 'Ocasião',
    icon: 'celebration',
    groups: ['personal-shopper'],
    text: 'Do convite ao último acessório, em duas horas.',
  },
  {
    id: 804,
    title: 'Carrinhos de bebé',
    label: 'Carrinho de bebé',
    icon: 'stroller',
    types: ['family'],
    text: 'Leve um carrinho de bebé emprestado durante a visita.',
    levels: [at('balcao', 'Balcão de informações')],
  },
  {
    id: 805,
    title: 'Sala de amamentação',
    label: 'Amamentação',
    icon: 'baby-changing-station',
    types: ['family', 'info'],
    text: 'Um espaço tranquilo, com fraldário, micro-ondas e poltronas.',
    levels: [at('fraldario', 'Piso 1')],
  },
  {
    id: 806,
    title: 'Parque infantil',
    label: 'Parque infantil',
    icon: 'toys-and-games',
    types: ['family', 'info'],
    text: 'Para crianças dos 3 aos 10 anos, todos os dias.',
    levels: [at('parque-infantil', 'Piso 2')],
  },
  {
    id: 807,
    title: 'Estacionamento sem bilhete',
    label: 'Entrar sem bilhete',
    icon: 'directions-car',
    types: ['parking', 'highlight'],
    text: 'A câmara lê a matrícula, a cancela abre e paga na aplicação.',
    picture: 'service-parking',
  },
  {
    id: 808,
    title: 'Lugar reservado',
    label: 'Lugar reservado',
    icon: 'local-parking',
    types: ['parking', 'booking'],
    text: 'Chegue com o lugar à sua espera, perto da entrada.',
  },
  {
    id: 809,
    title: 'Onde estacionei',
    label: 'Onde estacionei',
    icon: 'pin-drop',
    types: ['parking'],
    text: 'Leia o código do pilar e a aplicação leva-o de volta ao carro.',
  },
  {
    id: 810,
    title: 'Parque de bicicletas',
    label: 'Bicicletas',
    icon: 'pedal-bike',
    types: ['parking', 'booking'],
    text: 'Boxes fechadas, com cacifo e ponto de carga.',
  },
  {
    id: 811,
    title: 'Salas de reunião',
    label: 'Salas de reunião',
    icon: 'meeting-room',
    types: ['work', 'booking'],
    text: 'Salas silenciosas para duas a seis pessoas.',
  },
  {
    id: 812,
    title: 'Coworking',
    label: 'Coworking',
    icon: 'laptop-mac',
    types: ['work', 'booking'],
    text: 'Uma secretária com vista para o rio, à hora ou ao dia.',
  },
  {
    id: 813,
    title: 'Perdidos e achados',
    label: 'Perdidos e achados',
    icon: 'umbrella',
    types: ['info'],
    text: 'Guardamos tudo durante 30 dias.',
    levels: [call('+351220000100')],
  },
  {
    id: 814,
    title: 'Wi-Fi grátis',
    label: 'Wi-Fi grátis',
    icon: 'wifi',
    types: ['info'],
    text: 'Rede "Ribeira", sem palavra-passe.',
  },
  {
    id: 815,
    title: 'Sala do clube',
    label: 'Sala do clube',
    icon: 'celebration',
    types: ['info'],
    text: 'Café, jornais e vista para o rio.',
    levels: [at('sala-clube', 'Piso 2')],
    exclusive: true,
  },
].map(({ types = [], groups = [], ...service }) => ({
  ...service,
  types: types.map((name) => terms[name]),
  groups: groups.map((name) => terms[name]),
}));

export const pillars = [-1, -2].flatMap((floor) =>
  ['A', 'B', 'C'].flatMap((zone) => [1, 2].map((number) => ({ floor, zone, pillar: `${zone}${number}` }))),
);

export const information = {
  location_title: 'Como chegar',
  get_there: [
    {
      slug: 'by_underground',
      title: 'Metro',
      text: 'Linha azul, estação Ribeira. A saída 2 dá acesso direto ao piso 0.',
    },
    { slug: 'by_bus', title: 'Autocarro', text: 'Carreiras 204, 500 e 903, paragem Cais Novo.' },
    {
      slug: 'by_car',
      title: 'Carro',
      text: '1800 lugares, com entrada pela Avenida do Cais. As duas primeiras horas são grátis.',
    },
  ],
  centre_time_title: 'Horários',
  other_shopping_timetable: [
    {
      block_name: 'Restaurantes',
      info: [
        {
          oh_week_days: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu'],
          oh_opens: '12:00',
          oh_closes: '23:00',
          oh_close_all_day: false,
        },
        { oh_week_days: ['Fri', 'Sat'], oh_opens: '12:00', oh_closes: '00:00', oh_close_all_day: false },
      ],
      additional_note: '',
    },
    {
      block_name: 'Praça Fresca',
      info: [
        {
          oh_week_days: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
          oh_opens: '08:30',
          oh_closes: '23:00',
          oh_close_all_day: false,
        },
      ],
      additional_note: 'Ao domingo, o balcão de peixe encerra às 13:00.',
    },
    {
      block_name: 'Cinema Miradouro',
      info: [
        {
          oh_week_days: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
          oh_opens: '13:00',
          oh_closes: '00:30',
          oh_close_all_day: false,
        },
      ],
      additional_note: '',
    },
  ],
  contacts_title: 'Contactos',
  contact_block: [
    {
      contact_block_title: 'Balcão de informações',
      contacts: [
        { contact_type: 'phone', contact_number: '+351 220 000 100', contact_email: '', contact_url: '' },
        { contact_type: 'email', contact_number: '', contact_email: 'ola@centrodaribeira.exemplo.pt', contact_url: '' },
      ],
    },
    {
      contact_block_title: 'Segurança, 24 horas',
      contacts: [{ contact_type: 'phone', contact_number: '+351 220 000 112', contact_email: '', contact_url: '' }],
    },
  ],
  shopping_center_hours: [
    {
      shopping_week_days: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu'],
      shopping_opens: '10:00',
      shopping_closes: '23:00',
      close_all_day: false,
    },
    { shopping_week_days: ['Fri', 'Sat'], shopping_opens: '10:00', shopping_closes: '00:00', close_all_day: false },
  ],
  shopping_map_location: { value: 'Avenida do Cais 100, 4050-100 Porto' },
};

/** Days of the year with hours of their own; without hours the centre stays closed. */
export const specialDays = [
  { day: 24, month: 12, opens: '09:00', closes: '18:00' },
  { day: 25, month: 12 },
  { day: 31, month: 12, opens: '09:00', closes: '18:00' },
  { day: 1, month: 1, opens: '12:00', closes: '22:00' },
];
