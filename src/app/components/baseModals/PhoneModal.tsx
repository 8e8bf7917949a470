/*
 * Fills the country picker with what the open notice carries: the title, the countries, the chosen
 * one and the handler for a choice.
 */
import { PhoneSelect } from '@/components/form/PhoneSelect';
import { useUnseenTitle } from '@/components/overlay/headings';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import type { CountryCodeBaseModalProps, CountryOption } from '@/notices/baseModalProps';

/**
 * One array for all renders, so a notice without options doesn't hand the picker a new list each
 * time.
 */
const noOptions: readonly CountryOption[] = [];

/** The country picker of every phone-number field. */
export const PhoneModal = () => {
  const {
    title,
    options = noOptions,
    showSearch,
    onOptionPress,
    selectedOption,
  } = useNoticeProps<CountryCodeBaseModalProps>();

  useUnseenTitle(title);

  return (
    <PhoneSelect
      options={options}
      selectedOption={selectedOption}
      onOptionPress={onOptionPress}
      title={title}
      showSearch={showSearch}
      onModal={false}
    />
  );
};
