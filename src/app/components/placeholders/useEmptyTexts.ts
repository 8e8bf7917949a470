import { useText } from '@/services/useText';

/** Why there is nothing to see: there is nothing yet, nothing fits a search or a filter, or it could not be loaded. */
export type EmptyReason = 'nothingThere' | 'nothingFound' | 'notLoaded';

interface EmptyTexts {
  title: string;
  description: string;
}

const labels: Record<EmptyReason, string> = {
  nothingThere: 'general_nothing_there',
  nothingFound: 'general_list_empty',
  notLoaded: 'general_not_loaded',
};

/**
 * The words for a reason. A screen's own words tell of an empty list, not of a failed load: that has words for itself.
 * A centre that lacks the wanted ones shows the next best.
 */
export const useEmptyTexts = (
  reason: EmptyReason,
  { title = '', description = '' }: Partial<EmptyTexts>,
): EmptyTexts => {
  const text = useText();
  const textsOf = (key: EmptyReason) => ({
    title: text(`${labels[key]}_title_label`),
    description: text(`${labels[key]}_description_label`),
  });
  const own = { title, description };
  const choices = reason === 'notLoaded' ? [textsOf(reason), own] : [own, textsOf(reason)];
  // Title and description are taken together, or the one would contradict the other.
  return choices.find((texts) => texts.title || texts.description) ?? textsOf('nothingFound');
};
