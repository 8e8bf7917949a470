import { useEffect, useRef, useState } from 'react';

import { Snackbar } from '@/components/snackbar/Snackbar';
import { Images } from '@/constants/Images';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';

const NOTICE_TIME = 3000;

/** Tells that a line is gone, for three seconds above the screen's footer. */
export const useRemovedNotice = (footerHeight: number) => {
  const text = useText();
  const [message, setMessage] = useState<string>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const hide = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
    setMessage(undefined);
  };

  return {
    tellRemoved: (index: number) => {
      setMessage(fillPlaceholders(text('gift_card_item_removed_text'), { request: index + 1 }));
      // A further line changes the words, not the time.
      timer.current ??= setTimeout(hide, NOTICE_TIME);
    },
    notice: message !== undefined && (
      <Snackbar
        customIcon={Images.icTrash}
        customIsPressDisable
        customMessage={message}
        customType={AlertType.ERROR}
        onClose={hide}
        style={{ marginBottom: footerHeight }}
      />
    ),
  };
};
