/*
 * Reads the festival page's content from the translations in the configuration, where this one
 * entry is an object and not a plain text. Each field passes through a reader first, so the screen
 * can use the result without checks of its own.
 */
import type { Advantage } from '@/components/landing/AdvantagesList';
import type { Faq } from '@/components/landing/FaqList';
import type { MoreAdvantage } from '@/components/landing/MoreAdvantagesList';
import { isRecord, readRecords, readText } from '@/services/outsideData';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/** The texts and lists of the festival's page; a list that is missing hides its part. */
export const useFestivalTexts = () => {
  const found = useAppSelector((state) => ConfigSelectors.translationsConfig(state)?.tarzio_landing_page_screen);
  // An entry that is missing or of another kind becomes an empty object, so the reads below find
  // undefined instead of throwing.
  const texts = isRecord(found) ? found : {};
  // Entry is the caller's word for the shape; the cast checks nothing at run time.
  const listOf = <Entry>(name: string) => readRecords(texts[name] as Entry[]);
  // A new object on each draw, so it is no use as a dependency of an effect or a memo.
  return {
    advantages_title: readText(texts.advantages_title),
    advantages_description_1: readText(texts.advantages_description_1),
    advantages_description_bold: readText(texts.advantages_description_bold),
    advantages_description_2: readText(texts.advantages_description_2),
    advantages_data_title: readText(texts.advantages_data_title),
    advantages_data: listOf<Advantage>('advantages_data'),
    more_advantages_title: readText(texts.more_advantages_title),
    more_advantages_data: listOf<MoreAdvantage>('more_advantages_data'),
    faq_title: readText(texts.faq_title),
    faq_subtitle: readText(texts.faq_subtitle),
    faq_data: listOf<Faq>('faq_data'),
    button_label: readText(texts.button_label),
  };
};
