/**
 * The promotions among which a visitor chooses one when a level is reached, by reward: id, title, store, text, and what
 * is special. Minutes tell how long a used coupon counts; a partner's code has a picture of its own.
 */
export const rewards = {
  'R-1': [
    [
      'B-101',
      'Café e pastel de nata',
      116,
      '<p>Um café e um <b>pastel de nata</b> acabado de sair do forno, servidos ao balcão ou na esplanada.</p><p>Para aproveitar:</p><ul><li>mostre o código na caixa, antes de pagar;</li><li>um cupão por pessoa e por visita;</li><li>não acumula com outras campanhas.</li></ul><p>Oferta válida todos os dias, até meia hora antes do fecho da loja.</p>',
    ],
    ['B-102', 'Sumo natural grande', 123, '<p>Escolha a fruta: o sumo é feito na hora.</p>', { minutes: 5 }],
    ['B-103', 'Duas bolas de gelado', 121, '<p>Em copo ou em cone de bolacha.</p>', { soldOut: true }],
    [
      'B-104',
      'Pão da semana para quem tem cartão',
      125,
      '<p>Um pão de mistura por semana, durante um mês. O desconto entra sozinho quando passar o <b>cartão Rovanta</b> na caixa.</p>',
      { card: true },
    ],
  ],
  'R-2': [
    [
      'B-201',
      'Bilhete de cinema',
      138,
      '<p>Uma sessão à sua escolha, de segunda a quinta.</p>',
      { partner: 'MIRADOURO-2026', minutes: 90 },
    ],
    ['B-202', 'Livro de bolso', 134, '<p>Um título da coleção de bolso, à sua escolha.</p>'],
  ],
  'R-3': [
    ['B-301', 'Jantar para dois', 118, '<p>Entrada, prato e sobremesa do dia para duas pessoas.</p>'],
    ['B-302', 'Massagem de 30 minutos', 133, '<p>Marque primeiro na loja e mostre o código à chegada.</p>'],
  ],
  'R-4': [
    ['B-401', 'Fim de semana junto ao rio', 143, '<p>Duas noites com pequeno-almoço, para duas pessoas.</p>'],
    ['B-402', 'Bicicleta de cidade', 137, '<p>Um modelo da estação, com capacete e cadeado.</p>'],
  ],
};
