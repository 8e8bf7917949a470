import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { CatalogueServiceSection } from '@/store/config/remoteConfiguration';

/** What a service of the catalogue can stand for. */
export type ServiceFeature = QUVAConfigType | 'STORE_CAR_LOCATION' | 'BOOK_BABY_STROLLER';

type ReadSection = (state: RootState) => CatalogueServiceSection | undefined;

/** The features that are no bookable kind. */
const ownSections: Partial<Record<ServiceFeature, ReadSection>> = {
  STORE_CAR_LOCATION: ConfigSelectors.storeCarLocationConfig,
  BOOK_BABY_STROLLER: ConfigSelectors.bookBabyStrollerConfig,
  [QUVAConfigType.PERSONAL_SHOPPER]: ConfigSelectors.personalShopperConfig,
  [QUVAConfigType.QUEUE_CHRISTMAS]: ConfigSelectors.queueChristmasConfig,
  [QUVAConfigType.QUEUE_HOSPITAL_TEDDORA]: ConfigSelectors.queueHospitalTeddoraConfig,
};

const readSection = (state: RootState, feature: ServiceFeature): CatalogueServiceSection | undefined =>
  ownSections[feature]?.(state) ?? ConfigSelectors.quvaConfig(state, feature as QUVAConfigType);

/**
 * The feature that the configuration ties to a service. Each screen asks in an order of its own, and the first one
 * counts. A number is not the same as its figures, and a feature that the centre lacks matches no service.
 */
export const findServiceFeature = <Feature extends ServiceFeature>(
  state: RootState,
  serviceId: number | undefined,
  order: readonly Feature[],
): Feature | undefined =>
  serviceId === undefined
    ? undefined
    : order.find((feature) => readSection(state, feature)?.shopping_service_id === serviceId);
