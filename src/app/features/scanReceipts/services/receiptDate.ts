import { dayjs, ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT } from '@/services/dates';

/** "03 Mar 2031"; a receipt without a date shows today's. */
export const formatReceiptDate = (date?: string): string => {
  const day = dayjs(date);
  return day.isValid() ? day.format(ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT) : '';
};
