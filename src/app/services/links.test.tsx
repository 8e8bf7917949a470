/*
 * Checks which addresses the link helpers hand to React Native's `Linking`, whose `openURL` is
 * replaced so that no app is needed. The expectations fork on the platform, since the same tests
 * hold for both systems.
 */
import { Linking, Platform } from 'react-native';

import { openEmailLink, openLink, openMapLink, openPhoneLink, openWhatsappLink } from './links';

const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true as never);
const canOpenUrl = jest.spyOn(Linking, 'canOpenURL');

// Forgets the recorded calls but keeps the resolved value, which every test relies on.
beforeEach(() => openUrl.mockClear());

it('hands links to the system, and goes on when nothing opens them', async () => {
  // Only the first link meets this failure; its call is recorded all the same and so heads the
  // list below.
  openUrl.mockRejectedValueOnce(new Error('No app for it'));
  await expect(openLink('rovanta://card')).resolves.toBeUndefined();
  await openEmailLink('info@centro.pt');
  await openPhoneLink('+351 210 000 000');
  await openWhatsappLink(' +351 910 000 000  ');
  const links = ['rovanta://card', 'mailto:info@centro.pt', 'tel:+351 210 000 000', 'https://wa.me/351 910 000 000'];
  // An iPhone may take what has blanks in it for the name of a file.
  const written = Platform.OS === 'ios' ? links.map((link) => link.replaceAll(' ', '%20')) : links;
  expect(openUrl.mock.calls.flat()).toEqual(written);
});

it('opens a place in the maps app of the system, or in the one that is installed on iOS', async () => {
  const isIos = Platform.OS === 'ios';
  canOpenUrl.mockResolvedValueOnce(true);
  await openMapLink(38.7, '-9.1', 'Centro');
  // A question that fails counts as "not installed", so iOS falls back to its own maps scheme.
  canOpenUrl.mockRejectedValueOnce(new Error('Scheme not declared'));
  await openMapLink(38.7, '-9.1', 'Centro');
  expect(openUrl.mock.calls.flat()).toEqual(
    isIos
      ? ['comgooglemaps://?q=Centro&center=38.7,-9.1', 'maps:38.7,-9.1?q=Centro']
      : ['geo:38.7,-9.1?q=Centro', 'geo:38.7,-9.1?q=Centro'],
  );
});
