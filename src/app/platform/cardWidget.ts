import { buildValues } from '@/platform/buildValues';
import { demoCentre, playsOutsideServices } from '@/platform/demoCentre';

/** Where the payment gateway's script for cards lies, and the website that it leads to in the end. */
export const cardWidget = {
  getAddresses: (): { websiteUrl: string; scriptUrl: string } =>
    playsOutsideServices()
      ? {
          websiteUrl: `${demoCentre.getAddress()}/site`,
          scriptUrl: `${demoCentre.getAddress()}/gateway/assets/js/widget.js`,
        }
      : { websiteUrl: buildValues?.WEBSITE_URL ?? '', scriptUrl: buildValues?.CARD_WIDGET_URL ?? '' },
};
