/*
 * Ties each panel to a function that loads its component; `AppNotices` hands both tables to
 * `AppBaseModal`. A module is imported when its function is called, not when the table is read.
 * The named export is then taken out of the module, because the loader has to resolve to the
 * component itself. Both tables are `Partial`, so the type checker does not report a panel without
 * a row.
 */
import type { OwnPanelProps, SheetRow } from '@/components/baseModals/AppBaseModal';
import type { LoadComponent } from '@/components/loading/LateComponent';
import { BaseModal } from '@/store/baseModal/baseModalTypes';

/** The panels that stand in a bottom sheet. A feature adds its own here. */
export const sheetComponents: Partial<Record<BaseModal, SheetRow>> = {
  [BaseModal.LOGIN]: { load: async () => (await import('@/components/baseModals/LoginModal')).LoginModal },
  [BaseModal.PHONE]: { load: async () => (await import('@/components/baseModals/PhoneModal')).PhoneModal },
  [BaseModal.SCAN]: { load: async () => (await import('@/components/baseModals/ScanModal')).ScanModal },
  [BaseModal.DEAL_AND_REWARDS]: {
    load: async () => (await import('@/components/baseModals/DealAndRewardsModal')).DealAndRewardsModal,
  },
  [BaseModal.BABY_STROLLER]: {
    load: async () => (await import('@/components/baseModals/BabyStrollerModal')).BabyStrollerModal,
  },
  [BaseModal.STORE_CAR_LOCATION]: {
    load: async () => (await import('@/components/baseModals/StoreCarLocationModal')).StoreCarLocationModal,
  },
  [BaseModal.CONSULTANTS]: {
    load: async () => (await import('@/components/baseModals/ConsultantModal')).ConsultantModal,
  },
  [BaseModal.GIFT_CARD_BOX]: {
    load: async () => (await import('@/components/baseModals/GiftCardBoxModal')).GiftCardBoxModal,
  },
  [BaseModal.FEEDBACK]: {
    load: async () => (await import('@/components/baseModals/FeedbackModal')).FeedbackModal,
    isTall: true,
    isOverAnyScreen: true,
  },
  [BaseModal.LOGIN_MOBILE_ERROR]: {
    load: async () => (await import('@/components/baseModals/LoginMobileErrorModal')).LoginMobileErrorModal,
  },
};

/**
 * A panel here is given as a bare loader, with no row object around it and so no `isTall` or
 * `isOverAnyScreen`. Its component has to accept `OwnPanelProps`.
 */
export const ownPanelComponents: Partial<Record<BaseModal, LoadComponent<OwnPanelProps>>> = {
  [BaseModal.ASK_INFO]: async () => (await import('@/components/baseModals/AskExtraInfoModal')).AskExtraInfoModal,
  [BaseModal.INVOICE_REGISTRATION]: async () =>
    (await import('@/components/baseModals/InvoiceRegistrationModal')).InvoiceRegistrationModal,
};
