import type {
  ParkingSession,
  RovantaCard,
  VisitorBillingProfile,
  VisitorLicensePlate,
  VisitorPaymentMethod,
} from '@/store/smartParking/parkingRecords';
import { sliceReducer } from '@/store/sliceReducer';
import { SmartParkingTypes } from '@/store/smartParking/smartParkingTypes';

/** An unset list has not been fetched yet; an empty one has. */
interface SmartParkingState {
  licensePlates?: VisitorLicensePlate[];
  billingData?: VisitorBillingProfile[];
  /** All sessions, not only the ongoing one. */
  parkingSession?: ParkingSession[];
  paymentMethods?: VisitorPaymentMethod[];
  rovantaCards?: RovantaCard[];
}

type Root = { smartParking: SmartParkingState };

export const SmartParkingActions = {
  setLicensePlates: (plates: VisitorLicensePlate[]) => ({ type: SmartParkingTypes.LICENSE_PLATES, payload: plates }),
  setBillingData: (profiles: VisitorBillingProfile[]) => ({ type: SmartParkingTypes.BILLING_DATA, payload: profiles }),
  setParkingSession: (sessions: ParkingSession[]) => ({ type: SmartParkingTypes.PARKING_SESSION, payload: sessions }),
  setPaymentMethods: (methods: VisitorPaymentMethod[]) => ({
    type: SmartParkingTypes.PAYMENT_METHODS,
    payload: methods,
  }),
  setRovantaCards: (cards: RovantaCard[]) => ({ type: SmartParkingTypes.ROVANTA_CARDS, payload: cards }),
  clearSmartParking: () => ({ type: SmartParkingTypes.CLEAR }),
};

export const SmartParkingSelectors = {
  state: (state: Root) => state.smartParking,
  licensePlates: (state: Root) => state.smartParking.licensePlates,
  billingData: (state: Root) => state.smartParking.billingData,
  parkingSession: (state: Root) => state.smartParking.parkingSession,
  paymentMethods: (state: Root) => state.smartParking.paymentMethods,
  rovantaCards: (state: Root) => state.smartParking.rovantaCards,
};

const initialState: SmartParkingState = {
  licensePlates: undefined,
  billingData: undefined,
  parkingSession: undefined,
  paymentMethods: undefined,
  rovantaCards: undefined,
};

export default sliceReducer<SmartParkingState, typeof SmartParkingActions>(initialState, {
  [SmartParkingTypes.LICENSE_PLATES]: 'licensePlates',
  [SmartParkingTypes.BILLING_DATA]: 'billingData',
  [SmartParkingTypes.PARKING_SESSION]: 'parkingSession',
  [SmartParkingTypes.PAYMENT_METHODS]: 'paymentMethods',
  [SmartParkingTypes.ROVANTA_CARDS]: 'rovantaCards',
  [SmartParkingTypes.CLEAR]: () => initialState,
});
