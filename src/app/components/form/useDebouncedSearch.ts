import { useEffect, useState } from 'react';

const searchDelay = 300;

/**
 * A search by name in a list of options: what was typed narrows the list once typing has paused. Upper and lower case
 * are the same, blanks around the text do not count, accents are compared as they are.
 */
export const useDebouncedSearch = <Option>(options: readonly Option[], getName: (option: Option) => string) => {
  const [searchText, setSearchText] = useState('');
  const [appliedText, setAppliedText] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setAppliedText(searchText.trim().toLowerCase()), searchDelay);
    return () => clearTimeout(timer);
  }, [searchText]);

  const shownOptions = appliedText
    ? options.filter((option) => getName(option).toLowerCase().includes(appliedText))
    : options;

  return { searchText, setSearchText, shownOptions };
};
