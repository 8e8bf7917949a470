import type { ImageSourcePropType } from 'react-native';

/** A value that an opener replaces by its default when it is null or unset; an empty text counts as present. */
export type Optional<Value> = Value | null | undefined;

export type Callback = () => void;

export interface MessageDialogProps {
  title?: Optional<string>;
  description?: Optional<string>;
  actionButtonLabel?: Optional<string>;
  secondaryButtonLabel?: Optional<string>;
  onActionButtonPress: Callback;
  onSecondaryButtonPress: Callback;
  onDismiss: Callback;
  /** Tells why a call failed, so the caller's plain error does not take its place. */
  explainsErrors?: boolean;
}

/** One row of the option dialog: `id` identifies it, `name` is shown and searched. */
export interface SelectOption {
  id: string | number;
  name: string;
}

export interface SelectOptionDialogProps<Option extends SelectOption = SelectOption> {
  title?: Optional<string>;
  options: readonly Option[];
  showSearch?: boolean;
  /** `index` is the place of the row in the list as shown, after filtering. */
  onOptionPress: (option: Option, index: number) => void;
  selectedOption?: Optional<Option>;
  onDismiss: Callback;
}

export interface ApplyCouponDialogProps {
  title?: Optional<string>;
  description?: Optional<string>;
  showOptionButtons?: Optional<boolean>;
  /** Gets the phone number, or nothing where the coupon is to come by e-mail. */
  onActionButtonPress?: Optional<(phone?: string) => void>;
  onDismiss: Callback;
}

export interface TutorialDialogProps {
  icon?: Optional<ImageSourcePropType>;
  iconColor?: Optional<string>;
  /** One colour, or two: the circle fades from the first to the second. */
  iconContainerColors?: Optional<readonly string[]>;
  title?: Optional<string>;
  description?: Optional<string>;
  buttonLabel?: Optional<string>;
  buttonColor?: Optional<string>;
  onButtonPress?: Optional<Callback>;
  onDismiss?: Optional<Callback>;
}

export interface QUVATutorialDialogProps {
  icon?: Optional<ImageSourcePropType>;
  title?: Optional<string>;
  description?: Optional<string>;
  onButtonPress?: Optional<Callback>;
  onDismiss?: Optional<Callback>;
}

export type FootfallDialogType = 'people' | 'cars';

export interface FootfallMessageDialogProps {
  title?: Optional<string>;
  description?: Optional<string>;
  type: FootfallDialogType;
  actionButtonLabel?: Optional<string>;
  secondaryButtonLabel?: undefined;
  onActionButtonPress: Callback;
  onDismiss: Callback;
}

export interface FootfallTutorialDialogProps {
  onButtonPress?: Optional<Callback>;
  onDismiss?: Optional<Callback>;
}

export interface ConfirmSMSPinDialogProps {
  title?: Optional<string>;
  description?: Optional<string>;
  actionButtonLabel?: Optional<string>;
  /** Number of digits of the code. */
  pinLength: number;
  onActionButtonPress: (pin: string) => void;
  secondaryButtonLabel?: undefined;
  onSecondaryButtonPress?: undefined;
  onDismiss: Callback;
}

export interface WebViewDialogProps {
  url: string;
  headerImageUrl?: Optional<string>;
  onDismiss: Callback;
}

export interface MediaPickerDialogProps {
  /** Called with the location of the picture on the device. */
  onMediaSelected: (uri: string) => void;
  onDismiss: Callback;
}
