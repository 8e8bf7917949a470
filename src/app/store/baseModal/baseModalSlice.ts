/*
 * Keeps which base modal is open, with its props and its opening number. A creator from
 * BaseModalActions builds the action, the reducer swaps the whole state for what the action
 * carries, and the selectors read it under the `baseModal` key. Showing a second modal therefore
 * replaces the first, and no earlier one is kept to return to.
 */
import { BaseModal, BaseModalTypes } from '@/store/baseModal/baseModalTypes';
import { sliceReducer } from '@/store/sliceReducer';
import { takeOpening } from '@/store/takeOpening';

/** The open base modal; its props hold what its component reads. */
interface BaseModalState {
  baseModalProps?: object;
  baseModalType?: BaseModal;
  /** Its place among all that was opened. */
  opening?: number;
}

type Root = { baseModal: BaseModalState };

/**
 * The first call fixes the kind, the second takes the props and builds the action. `takeOpening`
 * runs in the second call, so it is called anew for every action and not once when the module
 * loads.
 */
const showWithProps = (baseModalType: BaseModal) => (baseModalProps?: object) => ({
  type: BaseModalTypes.SHOW_MODAL,
  baseModalProps,
  baseModalType,
  opening: takeOpening(),
});

/**
 * Takes no arguments, so a value that a caller hands over, such as a press event, does not end up
 * in the state as props.
 */
const showPlain = (baseModalType: BaseModal) => () => showWithProps(baseModalType)();

export const BaseModalActions = {
  showLoginBaseModal: showWithProps(BaseModal.LOGIN),
  showCountryCodeBaseModal: showWithProps(BaseModal.PHONE),
  showScanBaseModal: showPlain(BaseModal.SCAN),
  showDealAndRewardsBaseModal: showPlain(BaseModal.DEAL_AND_REWARDS),
  showBabyStrollerModal: showWithProps(BaseModal.BABY_STROLLER),
  showStoreCarLocationModal: showWithProps(BaseModal.STORE_CAR_LOCATION),
  showConsultantModal: showWithProps(BaseModal.CONSULTANTS),
  showGiftCardBoxBaseModal: showPlain(BaseModal.GIFT_CARD_BOX),
  showAskExtraInfoModal: showPlain(BaseModal.ASK_INFO),
  showFeedbackModal: showWithProps(BaseModal.FEEDBACK),
  showInvoiceRegistrationModal: showPlain(BaseModal.INVOICE_REGISTRATION),
  showLoginMobileErrorModal: showWithProps(BaseModal.LOGIN_MOBILE_ERROR),
  hideBaseModal: () => ({ type: BaseModalTypes.HIDE_MODAL }),
};

export const BaseModalSelectors = {
  state: (state: Root) => state.baseModal,
  // Rests on the kind alone, so a modal shown without props still counts as open.
  isShowingBaseModal: (state: Root) => Boolean(state.baseModal.baseModalType),
  baseModalProps: (state: Root) => state.baseModal.baseModalProps,
  baseModalType: (state: Root) => state.baseModal.baseModalType,
  opening: (state: Root) => state.baseModal.opening,
};

const initialState: BaseModalState = { baseModalProps: undefined, baseModalType: undefined };

export default sliceReducer<BaseModalState, typeof BaseModalActions>(initialState, {
  // The old state is not spread in, so props of an earlier modal cannot linger under one that is
  // shown without any.
  [BaseModalTypes.SHOW_MODAL]: (_state, { baseModalProps, baseModalType, opening }) => ({
    baseModalProps,
    baseModalType,
    opening,
  }),
  [BaseModalTypes.HIDE_MODAL]: () => initialState,
});
