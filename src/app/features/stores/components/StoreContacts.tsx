/*
 * Turns a store's contact data into a column of rows: its phone numbers, the closing hour, the
 * website and the e-mail address. A press on a contact opens its link, while the one on the hour
 * folds out the full schedule below, the only state kept here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { openEmailLink, openLink, openPhoneLink } from '@/services/links';
import { useAppDispatch } from '@/store/hooks';

import { getFullHour } from '../services/storeDetailsTexts';
import type { StoreDetails } from '../services/storeRecords';
import { StoreDetailsRow } from './StoreDetailsRow';

/** How to reach a store, and until when. */
export const StoreContacts = ({ phone, schedule, website, email }: StoreDetails) => {
  const dispatch = useAppDispatch();
  const [isScheduleShown, setScheduleShown] = useState(false);
  // Used both in the row's label and in the unfolded schedule, so the two show the same hour.
  const closeHour = getFullHour(schedule.closeHour);

  // The phone numbers serve as keys and so must differ within a store; an empty list gives no row.
  // An empty website or address gives none either. Only the website's link goes through
  // checkNetworkConnection, as a callback; phone and mail links are opened directly. The type "Seg
  // - Dom" must match exactly to be replaced by the app's own words, and other types are shown as
  // they come.
  return (
    <>
      {phone.map((number) => (
        <StoreDetailsRow
          key={number}
          endIcon={Images.icArrowForward}
          icon={Images.icPhone}
          label={number}
          onPress={() => void openPhoneLink(number)}
        />
      ))}
      <StoreDetailsRow
        endIcon={isScheduleShown ? Images.icMinus : Images.icPlus}
        icon={Images.icClock}
        isExpanded={isScheduleShown}
        label={ownWords.openUntil(closeHour)}
        onPress={() => setScheduleShown(!isScheduleShown)}
      />
      {isScheduleShown && (
        <SpokenAsOne style={styles.schedule}>
          <AppText style={textStyles.name}>{schedule.type === 'Seg - Dom' ? ownWords.everyDay : schedule.type}</AppText>
          <AppText style={textStyles.label}>{`${getFullHour(schedule.openHour)} - ${closeHour}`}</AppText>
        </SpokenAsOne>
      )}
      {website ? (
        <StoreDetailsRow
          endIcon={Images.icArrowForward}
          icon={Images.icWebsite}
          label={website}
          onPress={() => dispatch(checkNetworkConnection(() => openLink(website)))}
        />
      ) : null}
      {email ? (
        <StoreDetailsRow
          endIcon={Images.icCopy}
          icon={Images.icMail}
          label={email}
          onPress={() => void openEmailLink(email)}
        />
      ) : null}
    </>
  );
};

/**
 * The 32 makes room for the icon and the gap of StoreDetailsRow, so it has to follow when either
 * changes there.
 */
const styles = StyleSheet.create({
  schedule: {
    paddingVertical: 12,
    // Under the words of the row, not under its icon.
    paddingLeft: SIDE_MARGIN + 32,
    paddingRight: SIDE_MARGIN,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray20,
  },
});
