import { PhoneSelect } from '@/components/form/PhoneSelect';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import type { CountryCodeBaseModalProps, CountryOption } from '@/notices/baseModalProps';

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
