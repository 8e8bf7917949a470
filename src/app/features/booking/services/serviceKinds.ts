/*
 * Gives the booking, payment, result, onboarding and reminder views their text keys, pictures and
 * colours for a kind of service. The table `kinds` is built once, when the module loads: small
 * helpers derive families of keys from a name, `zoneKind` and `personalShopperKind` combine them
 * into whole records, and the rows spread such a record and override single members.
 * `getServiceKind` reads the table and falls back to `unknownKind`, so a caller gets a usable
 * record for any input, also for none.
 */
import type { ImageRequireSource } from 'react-native';

import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { QUVAConfigType } from '@/store/config/configTypes';

/** A text of the centre by its key, or a fixed one. It may hold "{unit}" and "{zone}". */
export type TextPattern = { key: string } | { fixed: string };

/**
 * Holds keys, not texts. The description may be missing, as in the confirmation of the cycling
 * hub.
 */
interface Notice {
  titleKey: string;
  descriptionKey?: string;
}

interface OnboardingPage {
  image: ImageRequireSource;
  titleKey: string;
  descriptionKey: string;
}

/** A reminder's texts, `will_end` for example. */
export type ReminderMoment = 'reminder_start' | 'will_start' | 'will_end';

/**
 * The required members are those that even `unknownKind` can fill; a view has to cope without the
 * others. Records share nested objects, since spreading copies one level only, so a change made to
 * one at run time could show up in another kind. Treat them as read-only.
 */
export interface ServiceKind {
  /** In the visitor's calendar, before the unit's name; the cycling hub goes by its zones. */
  typeName?: string;
  /** Header of the booking screen. */
  titleKey: string;
  /** Words of the button that goes on to the payment. */
  nextKey: string;
  /** Over the date and the times. */
  timesLabelKey?: string;
  /** Over the units or slots. */
  unitsLabelKey?: string;
  zoneName?: TextPattern;
  /** How many units of a zone are free: none, one, more. */
  availableUnitsKeys?: { zero: string; one: string; many: string };
  /**
   * Absent for kinds that are not booked by a named unit, such as the Christmas one.
   */
  unitName?: TextPattern;
  /** Units of the cycling hub take theirs from their zone. */
  unitPicture?: ImageRequireSource;
  /** Where a booking takes place. */
  place?: TextPattern;

  /** How the payment sheet names what is paid. */
  payment: {
    /**
     * Either a pattern, which is an object, or one of two bare words, so a reader must tell a
     * string from an object before looking for `key` or `fixed`.
     */
    name: TextPattern | 'unit' | 'zone';
    picture?: ImageRequireSource;
    /**
     * Not tied to one kind each: `QUVAConfigType.OBRU` shares "consultation" with the personal
     * shoppers.
     */
    look: 'standard' | 'consultation' | 'christmas' | 'teddora';
  };
  confirmed: Notice & { buttonKey: string };
  /**
   * Set for the zone kinds and the three personal shoppers with older screens; the other kinds
   * have none.
   */
  paymentError?: Notice;
  /**
   * The record type asks for all three moments, so a kind has every reminder or none.
   */
  reminders?: Record<ReminderMoment, { titleKey: string; descriptionKey: string }>;
  onboarding?: OnboardingPage[];

  /** Ground and words of the main buttons. */
  buttonColor: string;
  buttonLabelColor: string;
  /** Of icons and words that stand out. */
  accentColor: string;

  /** Only for the older booking screens. */
  older?: {
    calendarTitleKey: string;
    formTitleKey: string;
    /**
     * Separate from the `unitName` above. The cycling hub overrides only that one, so its older
     * screens keep the text made by `zoneKind`.
     */
    unitName: TextPattern;
    phoneTooltipKey: string;
    placeKey: string;
    /** Units of the cycling hub take theirs from their zone. */
    placeIcon?: ImageRequireSource;
  };
}

const plainName: TextPattern = { fixed: '{unit}' };
/**
 * Despite the cycling hub in its name, this key labels the button of nearly every kind,
 * `unknownKind` included. A new text for it shows in all of them.
 */
const bookKey = 'quva_cycling_hub_booking_zones_screen_header_label';
const workshopBookKey = 'shopping_services_list_screen_quva_personal_shopper_workshop_book_button';
/**
 * The default label; parking spots and meeting pods replace it in their rows.
 */
const timesLabelKey = 'quva_co_working_booking_zones_screen_header_label';
const slotsLabelKey = 'quva_personal_shopper_booking_consultant_screen_slots_list_section_label';
const detailsKey = 'quva_booking_result_screen_booking_confirmed_action_button';

const plainColors = { buttonColor: Colors.gray100, buttonLabelColor: Colors.gray0, accentColor: Colors.gray100 };

/**
 * `willStartTitle` lets the `will_start` reminder borrow the title of another moment while it
 * keeps its own description. For "personal_shopper" with "reminder_start" the title key becomes
 * `quva_personal_shopper_booking_reminder_start_notification_title_label`, and the description key
 * still contains `will_start`.
 */
const remindersOf = (name: string, willStartTitle: ReminderMoment = 'will_start'): ServiceKind['reminders'] => {
  const texts = (moment: ReminderMoment, title = moment) => ({
    titleKey: `quva_${name}_booking_${title}_notification_title_label`,
    descriptionKey: `quva_${name}_booking_${moment}_notification_description_label`,
  });
  return {
    reminder_start: texts('reminder_start'),
    will_start: texts('will_start', willStartTitle),
    will_end: texts('will_end'),
  };
};

/**
 * Both description lines of the result screen are used here, the first as title and the second as
 * description. Without a second argument the button gets the common details text.
 */
const confirmedOf = (name: string, buttonKey = detailsKey) => ({
  titleKey: `quva_${name}_booking_result_screen_booking_confirmed_description_1_label`,
  descriptionKey: `quva_${name}_booking_result_screen_booking_confirmed_description_2_label`,
  buttonKey,
});

const paymentErrorOf = (name: string): Notice => ({
  titleKey: `quva_${name}_booking_result_screen_booking_payment_error_description_1_label`,
  descriptionKey: `quva_${name}_booking_result_screen_booking_payment_error_description_2_label`,
});

/**
 * The texts are numbered from 1 by the position of the image: the first for "parking_spot" takes
 * `quva_parking_spot_onboarding_screen_page_1_title_label`. Moving or inserting an image therefore
 * pairs the later ones with other texts.
 */
const pagesOf = (name: string, images: ImageRequireSource[]): OnboardingPage[] =>
  images.map((image, index) => ({
    image,
    titleKey: `quva_${name}_onboarding_screen_page_${index + 1}_title_label`,
    descriptionKey: `quva_${name}_onboarding_screen_page_${index + 1}_description_label`,
  }));

/** Whose texts all follow one pattern. */
const zoneKind = (
  name: string,
  unitPicture: ImageRequireSource | undefined,
  placeIcon: ImageRequireSource | undefined,
  pages: ImageRequireSource[],
) => {
  // This one object serves as the unit's name, as the name on the payment sheet and on the older
  // screens.
  const unitName = { key: `quva_${name}_booking_units_list_item_name_label` };
  // For "co_working" and "zero" this gives
  // `quva_co_working_booking_zones_list_item_available_units_zero_label`.
  const countKey = (count: string) => `quva_${name}_booking_zones_list_item_available_units_${count}_label`;
  // `satisfies` checks the record without widening it to `ServiceKind`. The inferred type still
  // knows that `older` and `paymentError` are there, and `personalShopperKind` relies on this when
  // it reads `cyclingHub.older.phoneTooltipKey` without a check.
  return {
    titleKey: `quva_${name}_booking_zones_screen_header_bar`,
    nextKey: bookKey,
    timesLabelKey,
    unitsLabelKey: `quva_${name}_booking_zones_screen_units_list_section_label`,
    zoneName: { key: `quva_${name}_booking_zones_list_item_name_label` },
    availableUnitsKeys: { zero: countKey('zero'), one: countKey('one'), many: countKey('many') },
    unitName,
    unitPicture,
    place: { key: `quva_${name}_booking_details_place_label` },
    payment: { name: unitName, picture: unitPicture, look: 'standard' },
    confirmed: confirmedOf(name),
    paymentError: paymentErrorOf(name),
    reminders: remindersOf(name),
    onboarding: pagesOf(name, pages),
    ...plainColors,
    older: {
      calendarTitleKey: `quva_${name}_booking_zones_calendar_screen_header_bar`,
      formTitleKey: `quva_${name}_booking_form_screen_header_bar`,
      unitName,
      phoneTooltipKey: `quva_${name}_booking_form_screen_identification_phone_input_tooltip`,
      placeKey: `quva_${name}_booking_form_screen_details_place_label`,
      placeIcon,
    },
  } satisfies ServiceKind;
};

const parkingSpot = zoneKind('parking_spot', Images.imgParkingSpotBookingIcon, Images.icParkingSpotDetailsPlace, [
  Images.imgParkingSpotOnboardingPage1,
  Images.imgParkingSpotOnboardingPage2,
  Images.imgParkingSpotOnboardingPage3,
]);

/**
 * Has to be initialised before `kinds`, because building the personal shopper rows reads its
 * payment error and phone tooltip. It has no pictures of its own for units or places.
 */
const cyclingHub = zoneKind('cycling_hub', undefined, undefined, [
  Images.imgCyclingHubOnboardingPage1,
  Images.imgCyclingHubOnboardingPage2,
  Images.imgCyclingHubOnboardingPage3,
  Images.imgCyclingHubOnboardingPage4,
]);

/**
 * `name` goes into the title and the place key only. Confirmation and reminders use the common
 * "personal_shopper" texts, and the payment error and phone tooltip are those of the cycling hub,
 * so a change there reaches these kinds too.
 */
const personalShopperKind = (name: string, picture: ImageRequireSource): ServiceKind => {
  // One title serves the booking screen and both older ones; "premium" gives
  // `quva_personal_shopper_premium_booking_form_screen_header_bar`.
  const titleKey = `quva_personal_shopper_${name}_booking_form_screen_header_bar`;
  return {
    titleKey,
    nextKey: bookKey,
    timesLabelKey,
    unitsLabelKey: slotsLabelKey,
    zoneName: { fixed: '{zone}' },
    unitName: plainName,
    place: plainName,
    payment: { name: 'zone', picture, look: 'consultation' },
    confirmed: confirmedOf('personal_shopper'),
    paymentError: cyclingHub.paymentError,
    reminders: remindersOf('personal_shopper', 'reminder_start'),
    ...plainColors,
    older: {
      calendarTitleKey: titleKey,
      formTitleKey: titleKey,
      unitName: plainName,
      phoneTooltipKey: cyclingHub.older.phoneTooltipKey,
      placeKey: `quva_personal_shoppper_${name}_booking_form_screen_details_place_label`,
      placeIcon: picture,
    },
  };
};

/** The two that came later share most, but know neither the older screens nor a text for a failed payment. */
const laterPersonalShopperKind = (name: string, picture: ImageRequireSource): ServiceKind => ({
  ...personalShopperKind(name, picture),
  paymentError: undefined,
  older: undefined,
});

/**
 * The same key that `personalShopperKind` builds for "workshop". It is written out here, so a
 * change to that pattern does not carry over.
 */
const workshopTitleKey = 'quva_personal_shopper_workshop_booking_form_screen_header_bar';

/**
 * In each row the spread must come first, or it would overwrite the row's own members. An override
 * replaces a nested object whole: the cycling hub's `payment` names every member it wants, while
 * its `confirmed` spreads the old one again to keep title and button. The `Partial` type makes a
 * lookup possibly undefined, which forces the fallback in `getServiceKind`.
 */
const kinds: Partial<Record<string, ServiceKind>> = {
  [QUVAConfigType.PARKING_SPOT]: {
    ...parkingSpot,
    typeName: 'Estacionar Carro',
    timesLabelKey: 'quva_parking_spot_booking_zones_screen_header_label',
  },
  [QUVAConfigType.MEETING_PODS]: {
    ...zoneKind('meeting_pods', Images.imgMeetingPodsBookingDetails, Images.icMeetingPodsDetailsPlace, [
      Images.imgMeetingPodsOnboardingPage1,
      Images.imgMeetingPodsOnboardingPage2,
      Images.imgMeetingPodsOnboardingPage3,
      Images.imgMeetingPodsOnboardingPage4,
    ]),
    typeName: 'Cabine Individual',
    timesLabelKey: 'quva_meeting_pods_booking_zones_screen_header_label',
  },
  [QUVAConfigType.CO_WORKING]: {
    ...zoneKind('co_working', Images.imgCoWorkingBookingIcon, Images.icCoWorkingDetailsPlace, [
      Images.imgCoWorkingOnboardingPage1,
      Images.imgCoWorkingOnboardingPage2,
      Images.imgCoWorkingOnboardingPage3,
      Images.imgCoWorkingOnboardingPage4,
    ]),
    typeName: 'Espaço de Cowork',
  },
  [QUVAConfigType.CYCLING_HUB]: {
    ...cyclingHub,
    unitName: plainName,
    payment: { name: plainName, look: 'standard' },
    confirmed: { ...cyclingHub.confirmed, descriptionKey: undefined },
  },

  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: {
    ...personalShopperKind('image_query', Images.icPersonalShopperImageQueryDetails),
    typeName: 'Consulta de Imagem',
  },
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: {
    ...personalShopperKind('premium', Images.icPersonalShopperPremiumDetails),
    typeName: 'Personal Shopper Premium',
  },
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: {
    ...personalShopperKind('coloring', Images.icPersonalShopperColoringDetails),
    typeName: 'Coloração Pessoal',
  },
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: {
    ...laterPersonalShopperKind('image_query_online', Images.icPersonalShopperImageQueryOnlineDetails),
    typeName: 'Teleconsulta de Imagem',
  },
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: {
    ...laterPersonalShopperKind('workshop', Images.icPersonalShopperWorkshopDetails),
    typeName: 'Workshops',
    nextKey: workshopBookKey,
  },

  [QUVAConfigType.OBRU]: {
    typeName: 'Workshops',
    titleKey: workshopTitleKey,
    nextKey: workshopBookKey,
    payment: { name: 'unit', picture: Images.icPalette, look: 'consultation' },
    confirmed: confirmedOf('obru', 'quva_obru_booking_result_screen_booking_confirmed_button_details'),
    ...plainColors,
  },
  [QUVAConfigType.CHRISTMAS]: {
    titleKey: 'quva_christmas_booking_form_screen_header_bar',
    nextKey: bookKey,
    timesLabelKey,
    // The service has no text of its own for the strip: a pill without a word would be no choice.
    zoneName: { fixed: '{zone}' },
    payment: { name: 'unit', picture: Images.icSantaClaus, look: 'christmas' },
    confirmed: confirmedOf('christmas'),
    buttonColor: Colors.christmasRed10,
    buttonLabelColor: Colors.gray0,
    accentColor: Colors.christmasRed10,
  },
  [QUVAConfigType.HOSPITAL_TEDDORA]: {
    titleKey: 'quva_hospital_teddora_booking_form_screen_header_bar',
    nextKey: 'quva_hospital_teddora_booking_zones_screen_header_label',
    timesLabelKey,
    unitsLabelKey: slotsLabelKey,
    zoneName: { fixed: '{zone}' },
    payment: {
      name: { key: 'quva_hospital_teddora_payment_modal_title' },
      picture: Images.icBear,
      look: 'teddora',
    },
    confirmed: confirmedOf(
      'hospital_teddora',
      'quva_hospital_teddora_booking_result_screen_booking_confirmed_button_details',
    ),
    buttonColor: Colors.yellow40,
    buttonLabelColor: Colors.brown50,
    accentColor: Colors.brown50,
  },
};

/** A kind without a row is booked like a parking spot, but nothing has a name. */
const unknownKind: ServiceKind = {
  titleKey: '',
  nextKey: bookKey,
  payment: { name: { fixed: '' }, look: 'standard' },
  confirmed: { titleKey: '', buttonKey: detailsKey },
  ...plainColors,
};

/** Texts, pictures and colours of a kind of service. */
export const getServiceKind = (kind?: string): ServiceKind => kinds[kind ?? ''] ?? unknownKind;
