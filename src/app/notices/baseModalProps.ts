import type { AuthFlow } from '@/constants/authFlowTypes';
import type { Country } from '@/constants/Countries';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

export interface LoginBaseModalProps {
  /** The service that asks for a signed-in visitor; sign-in resumes it as its flow type. */
  service: AuthFlow;
}

/** One entry of the country picker; `id` is unique within the list. */
export interface CountryOption {
  id: string;
  country: Country;
  name?: string;
}

export interface CountryCodeBaseModalProps {
  title?: string;
  options: readonly CountryOption[];
  showSearch?: boolean;
  /** `index` is the place of the entry in the list as shown, after filtering. */
  onOptionPress: (option: CountryOption, index: number) => void;
  selectedOption?: CountryOption | null;
}

export interface BabyStrollerModalProps {
  lockId: string;
  /** The number that the unlock code was sent to. */
  phone: string;
  /** The code that the lock accepted. */
  pin: string;
}

export interface StoreCarLocationModalProps {
  item: Pick<ShoppingService, 'icon' | 'serviceTitle'>;
}

export interface ConsultantModalProps {
  /** The bookable unit of the consultant. */
  item: { name?: string };
  consultant: { type?: string; bio?: string; slogan?: string };
  /** Address of the picture, may be empty. */
  image?: string | null;
  onBookingPress: (argument?: unknown) => void;
}

export interface FeedbackModalProps {
  quvaConfigType: QUVAConfigType | 'CAR_LOCATION' | 'BABY_STROLLER';
}

export interface LoginMobileErrorModalProps {
  /** Date and time from which codes can be asked for again; empty when the back end names none. */
  unlockTime?: string | null;
  onResendCodePress: () => void;
}
