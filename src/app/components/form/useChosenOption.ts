import { useState } from 'react';

/** The marked row of a list of options: what the caller selected, until the visitor picks another one. */
export const useChosenOption = <Option>(selectedOption: Option) => {
  const [chosenOption, setChosenOption] = useState(selectedOption);
  const [givenOption, setGivenOption] = useState(selectedOption);

  if (givenOption !== selectedOption) {
    setGivenOption(selectedOption);
    setChosenOption(selectedOption);
  }

  return [chosenOption, setChosenOption] as const;
};
