/*
 * Checks the small helpers that prepare texts and the picture for the details of a store. Each
 * test calls them directly with plain values, so no configuration or network is needed.
 */
import { findFeaturedImage, getFullHour, getStoreDescription, getStoreTags } from './storeDetailsTexts';

it('names each category and subcategory once', () => {
  const categories = [
    { category: 'Moda', subCategory: ['Moda', '', 'Homem'] },
    { category: '' },
    { category: 'Casa', subCategory: ['Homem'] },
  ];
  // "Moda" is both a category and its own subcategory, and "Homem" stands under two categories;
  // each keeps its first place, and empty names are dropped.
  expect(getStoreTags(categories)).toEqual(['Moda', 'Homem', 'Casa']);
  expect(getStoreTags()).toEqual([]);
});

it.each([
  ['10', '10:00'],
  ['22:30', '22:00'],
  ['00:00', '00:00'],
  ['late', ''],
  [undefined, ''],
])('reads the hour of %s as "%s"', (time, expected) => expect(getFullHour(time)).toBe(expected));

it('cuts a description of 120 letters and more until it is opened', () => {
  // The two lengths lie on either side of the limit: 119 letters stay whole, while exactly 120
  // already get the dots although nothing is cut off.
  const [short, long] = [119, 120].map((length) => 'a'.repeat(length));
  expect(getStoreDescription(short, false)).toBe(short);
  expect(getStoreDescription(`${long}b`, false)).toBe(`${long}...`);
  expect(getStoreDescription(long, false)).toBe(`${long}...`);
  expect(getStoreDescription(long, true)).toBe(long);
  // The line break becomes a blank, the tab vanishes and the tags stay.
  expect(getStoreDescription('P&atilde;o\n<b>e</b>\tvinho', false)).toBe('Pão <b>e</b>vinho');
  expect(getStoreDescription(undefined, false)).toBe('');
});

it('takes only the picture that is meant for the page', () => {
  const logo = { description: 'Image_Store_Logo', url: 'logo' };
  const featured = (url: string) => ({ urlList: [logo, { description: 'Image_Store_Featured', url }] });
  expect(findFeaturedImage(featured('front'))).toBe('front');
  // An empty address counts as no picture.
  expect(findFeaturedImage(featured(''))).toBeUndefined();
  expect(findFeaturedImage({ urlList: [logo] })).toBeUndefined();
});
