import type { LoadComponent } from '@/components/loading/LateComponent';
import { BaseModal } from '@/store/baseModal/baseModalTypes';

/** What a panel that draws its own frame gets from the host. */
export interface OwnPanelProps {
  isVisible: boolean;
  onClosePress: () => void;
}

interface SheetRow {
  load: LoadComponent;
  /** Stands nearly as high as the screen, whatever its content. */
  isTall?: boolean;
}

/** The content of each kind of panel that stands in a bottom sheet, loaded when it is first shown. */
export const sheetComponents: Partial<Record<BaseModal, SheetRow>> = {
  [BaseModal.LOGIN]: { load: async () => (await import('./LoginModal')).LoginModal },
  [BaseModal.PHONE]: { load: async () => (await import('./PhoneModal')).PhoneModal },
  [BaseModal.SCAN]: { load: async () => (await import('./ScanModal')).ScanModal },
  [BaseModal.DEAL_AND_REWARDS]: { load: async () => (await import('./DealAndRewardsModal')).DealAndRewardsModal },
  [BaseModal.BABY_STROLLER]: { load: async () => (await import('./BabyStrollerModal')).BabyStrollerModal },
  [BaseModal.STORE_CAR_LOCATION]: { load: async () => (await import('./StoreCarLocationModal')).StoreCarLocationModal },
  [BaseModal.CONSULTANTS]: { load: async () => (await import('./ConsultantModal')).ConsultantModal },
  [BaseModal.GIFT_CARD_BOX]: { load: async () => (await import('./GiftCardBoxModal')).GiftCardBoxModal },
  [BaseModal.FEEDBACK]: { load: async () => (await import('./FeedbackModal')).FeedbackModal, isTall: true },
  [BaseModal.LOGIN_MOBILE_ERROR]: { load: async () => (await import('./LoginMobileErrorModal')).LoginMobileErrorModal },
};

export const ownPanelComponents: Partial<Record<BaseModal, LoadComponent<OwnPanelProps>>> = {
  [BaseModal.ASK_INFO]: async () => (await import('./AskExtraInfoModal')).AskExtraInfoModal,
  [BaseModal.INVOICE_REGISTRATION]: async () => (await import('./InvoiceRegistrationModal')).InvoiceRegistrationModal,
};
