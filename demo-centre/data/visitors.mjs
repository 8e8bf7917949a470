const day = 24 * 60 * 60 * 1000;

/** The visitors who have an account at the start, one for each way that a sign-in can go. */
export const visitors = (now) => ({
  lastId: 1005,
  accounts: [
    {
      id: '1001',
      email: 'marta@exemplo.pt',
      password: 'Centro2026!',
      name: 'Marta',
      surname: 'Figueira',
      gender: 1,
      maritalStatus: 1,
      postalCode: '4050-123',
      locality: 'Porto',
      dateOfBirth: '1990-05-14',
      countryCode: '+351',
      phoneNumber: '912345678',
      newsletter: true,
      smsUnsubscribe: false,
      active: true,
      isConfirmed: true,
    },
    {
      // Signs in with the PIN; gender and date of birth are still to be asked.
      id: '1002',
      email: 'joao@exemplo.pt',
      password: 'Centro2026!',
      pin: '2026',
      name: 'João',
      surname: 'Salgueiro',
      countryCode: '+351',
      phoneNumber: '913000111',
      newsletter: false,
      smsUnsubscribe: false,
      active: true,
      isConfirmed: true,
    },
    {
      // Comes from the centre's old site, which asked for no mobile number.
      id: '1003',
      email: 'sofia@exemplo.pt',
      password: 'Centro2026!',
      name: 'Sofia',
      surname: 'Carvalhal',
      newsletter: false,
      active: true,
      isConfirmed: true,
      isFromOldSite: true,
    },
    {
      // Never confirmed the e-mail.
      id: '1004',
      email: 'rui@exemplo.pt',
      password: 'Centro2026!',
      name: 'Rui',
      surname: 'Teixeira',
      active: true,
    },
    {
      // Stopped before the mobile number.
      id: '1005',
      email: 'ines@exemplo.pt',
      password: 'Centro2026!',
      name: 'Inês',
      surname: 'Moreira',
      active: true,
      isConfirmed: true,
    },
  ],
  coupons: {
    1001: [
      {
        couponId: 'C-5001',
        promotionId: 'P-301',
        status: 'Valid',
        title: 'Café e pastel de nata por 1,50 €',
        storeName: 'Café Alvorada',
        emissionDate: new Date(now.getTime() - 3 * day).toISOString(),
        couponEndDate: new Date(now.getTime() + 20 * day).toISOString(),
        isRovantaCardPromotion: false,
      },
      {
        couponId: 'C-5002',
        promotionId: 'P-302',
        status: 'Redeemed',
        title: '10% em toda a loja',
        storeName: 'Fio & Linho',
        emissionDate: new Date(now.getTime() - 40 * day).toISOString(),
        couponEndDate: new Date(now.getTime() - 10 * day).toISOString(),
        useRewardDateTime: new Date(now.getTime() - 12 * day).toISOString(),
        minutesToExpire: 30,
        isRovantaCardPromotion: false,
      },
    ],
  },
});
