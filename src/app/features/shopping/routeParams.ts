import type { QUVAUnit } from '@/store/quva/bookingRecords';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    ShoppingServicesList: {
      data?: ShoppingService[];
      selectedServiceId?: number;
      selectedServiceTitle?: string;
    };
    ShoppingServicesListDetails: {
      /** A flow that was interrupted may know a part of the record only. */
      data?: Partial<ShoppingService>;
      /** What an event is booked with. */
      unit?: QUVAUnit;
      unitsAllDays?: string[];
      unitsFreeDays?: string[];
    };
    ShoppingServicesShortList: {
      data?: ShoppingService[];
      otherServicesData?: ShoppingService[];
      personalShopperData?: ShoppingService[];
      /** Stands behind the fashion banner. */
      mainPersonalShopperData?: ShoppingService;
      highlightedData?: ShoppingService;
      /** Address of the fashion banner's picture. */
      personalShopperBanner?: string | null;
    };
    OtherShoppingServicesList: { otherServicesData?: ShoppingService[] };
    PersonalShopperServicesList: {
      personalShopperData?: ShoppingService[];
      /** Heads the list. */
      service?: ShoppingService;
      data?: ShoppingService;
      servicesData?: ShoppingService[];
    };
    PersonalShopperOnboarding: { data?: ShoppingService; servicesData?: ShoppingService[] };
    SpecialEventServicesList: { isChristmas: boolean; isHospitalTeddora: boolean };
    ShoppingInfo: {
      /** For example "contacts". */
      scrollToSection?: string;
    };
  }
}

export {};
