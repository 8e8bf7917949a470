/*
 * Checks what `ImageOrSvg` draws while its address changes and downloads arrive late, fail or
 * bring broken content. Replies are set up on `wire` by path, and the rendered tree is searched as
 * text for words planted in each drawing.
 */
import { act, render, screen } from '@testing-library/react-native';

import { wire } from '~/src/testing/wire';

import { ImageOrSvg } from './ImageOrSvg';

const drawingOf = (text: string) => `<svg viewBox="0 0 9 9"><text fill="#123456">${text}</text></svg>`;
const address = (name: string) => `https://pictures.example/${name}`;
const drawn = () => JSON.stringify(screen.toJSON());
/**
 * Waits 20 ms of real time inside `act`, so that downloads and the state updates they cause are
 * done before the tree is read.
 */
const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 20)));

test('the answer for an earlier address is dropped', async () => {
  // Takes over the promise's `resolve`, so the test decides when the first reply may come: after
  // the second has been drawn.
  let answerFirst = () => undefined as void;
  const firstIsReady = new Promise<void>((resolve) => {
    answerFirst = resolve;
  });
  wire.on('GET', '/first.svg', { body: drawingOf('first'), after: firstIsReady });
  wire.on('GET', '/second.svg', { body: drawingOf('second') });

  await render(<ImageOrSvg url={address('first.svg')} />);
  await screen.rerender(<ImageOrSvg url={address('second.svg')} />);
  await settle();
  expect(drawn()).toContain('second');
  answerFirst();
  await settle();
  expect(drawn()).toContain('second');
  expect(drawn()).not.toContain('first');
});

test('a failed download leaves what was drawn before', async () => {
  wire.on('GET', '/good.svg', { body: drawingOf('good') });
  // The body is a proper drawing on purpose: only the 404 status can keep "not found" off the
  // screen.
  wire.on('GET', '/missing.svg', { status: 404, body: drawingOf('not found') });

  await render(<ImageOrSvg url={address('missing.svg')} />);
  await settle();
  expect(drawn()).not.toContain('not found');
  await screen.rerender(<ImageOrSvg url={address('good.svg')} />);
  await settle();
  await screen.rerender(<ImageOrSvg url={address('missing.svg')} />);
  await settle();
  // The failed address came last, yet the drawing from the one before is still there.
  expect(drawn()).toContain('good');
});

test('a file that is no drawing leaves the place blank', async () => {
  // The closing tag is cut short; a group in the tree would mean that part of the file was drawn
  // after all.
  wire.on('GET', '/broken.svg', { body: '<svg><g></svg' });
  await render(<ImageOrSvg url={address('broken.svg')} />);
  await settle();
  expect(drawn()).not.toContain('RNSVGGroup');
});

// Only a plain lower-case ".svg" ending is used for drawings in these tests; a query or capitals
// make the address a picture.
test.each(['photo.png', 'icon.svg?size=2', 'icon.SVG'])(
  '%s is a picture, not downloaded as a drawing',
  async (name) => {
    await render(<ImageOrSvg url={address(name)} />);
    await settle();
    expect(wire.requests()).toEqual([]);
    expect(drawn()).toContain(address(name));
  },
);
