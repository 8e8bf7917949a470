import { Images } from '@/constants/Images';

/** Some lists name their pictures by these words; any other text is a key of `Images`. */
const words: Partial<Record<string, keyof typeof Images>> = {
  scan: 'icScan',
  levels: 'icLevels',
  benefits: 'icBenefits',
  mission: 'icAdsClick',
};

/** The picture that a text of the configuration names; nothing when there is none of that name. */
export const getItemIcon = (icon?: string) => (icon ? Images[words[icon] ?? (icon as keyof typeof Images)] : undefined);
