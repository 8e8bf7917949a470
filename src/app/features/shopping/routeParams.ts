declare module '@/navigation/routeParams' {
  interface RouteParams {
    ShoppingServicesList: {
      data?: object;
      selectedServiceId?: string | number;
      selectedServiceTitle?: string;
    };
    ShoppingServicesListDetails: {
      data?: object;
      unit?: object;
      unitsAllDays?: object;
      unitsFreeDays?: object;
    };
    ShoppingServicesShortList: {
      data?: object;
      otherServicesData?: object;
      personalShopperData?: object;
      mainPersonalShopperData?: object;
      highlightedData?: object;
      personalShopperBanner?: object;
    };
    OtherShoppingServicesList: { otherServicesData?: object };
    PersonalShopperServicesList: {
      data?: object;
      servicesData?: object;
      personalShopperData?: object;
      service?: object;
    };
    PersonalShopperOnboarding: { data?: object; servicesData?: object };
    SpecialEventServicesList: { isChristmas: boolean; isHospitalTeddora: boolean };
    ShoppingInfo: {
      /** For example "contacts". */
      scrollToSection?: string;
    };
  }
}

export {};
