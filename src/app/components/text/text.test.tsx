/*
 * Renders the text components to see which props reach the native elements, and compares the font
 * faces with the files in the assets folder.
 */
import { render, screen } from '@testing-library/react-native';
import fs from 'node:fs';
import path from 'node:path';
import { createRef } from 'react';
import type { TextInput } from 'react-native';

import { AppAnimatedText } from '@/components/text/AppAnimatedText';
import { AppText } from '@/components/text/AppText';
import { AppTextInput } from '@/components/text/AppTextInput';
import { fonts, systemFonts } from '@/constants/fonts';
import { IS_IOS } from '@/constants/platform';

it('keeps texts and inputs at their size, whatever the size that the system is set to', async () => {
  const input = createRef<TextInput>();
  await render(
    <>
      <AppText>Lojas</AppText>
      <AppAnimatedText>Eventos</AppAnimatedText>
      <AppTextInput ref={input} placeholder="Nome" />
    </>,
  );

  const shown = [screen.getByText('Lojas'), screen.getByText('Eventos'), screen.getByPlaceholderText('Nome')];
  expect(shown.map(({ props }) => props.allowFontScaling)).toEqual([false, false, false]);
  // The ref has to come through `AppTextInput` to the input itself, or a form could not focus it.
  expect(typeof input.current?.focus).toBe('function');
});

it('is no heading where a title is left out', async () => {
  await render(
    <>
      <AppText accessibilityRole="header">Lojas</AppText>
      <AppText accessibilityRole="header">{undefined}</AppText>
    </>,
  );
  // The second text has no children, so it loses its role and only "Lojas" counts.
  expect(screen.getAllByRole('header')).toHaveLength(1);
});

// On iOS a face is a family with a weight, so no file name can be read from it. Elsewhere
// `fontFamily` has to equal a file name without `.ttf`.
it('finds a file for every font face', () => {
  const styles = Object.values(fonts).flatMap((family) => Object.values(family));
  const files = fs.readdirSync(path.join(__dirname, '../../../../assets/fonts'));
  if (IS_IOS) {
    expect(fonts.lato.medium).toEqual({ fontFamily: 'Lato', fontWeight: '500' });
  } else {
    // Comparing the leftovers with an empty list makes a failure show the faces that lack a file.
    expect(styles.filter(({ fontFamily }) => !files.includes(`${fontFamily}.ttf`))).toEqual([]);
  }
  expect(systemFonts.length).toBeGreaterThan(18);
});
