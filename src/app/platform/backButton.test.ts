import { backButton } from '@/platform/backButton';

// The phone's own button is listened to anew a moment later, when these tests have ended.
jest.useFakeTimers();

const handler = (name: string, asked: string[], answer: boolean) => () => {
  asked.push(name);
  return answer;
};

describe('backButton', () => {
  it('asks the overlays from the top down, then the screen, then the way back', () => {
    const asked: string[] = [];
    const leave = [
      backButton.subscribe(handler('stack', asked, true), 'navigator'),
      backButton.subscribe(handler('lower sheet', asked, false), 'overlay'),
      backButton.subscribe(handler('upper sheet', asked, false), 'overlay'),
      // A screen that wakes up later than the sheets above it does not get before them.
      backButton.subscribe(handler('screen', asked, false)),
    ];

    expect(backButton.press()).toBe(true);
    expect(asked).toEqual(['upper sheet', 'lower sheet', 'screen', 'stack']);

    leave.forEach((unsubscribe) => unsubscribe());
    expect(backButton.press()).toBe(false);
  });

  it('lets the one who takes the press keep it, and drops only the subscription that ended', () => {
    const asked: string[] = [];
    const twice = handler('twice', asked, false);
    const endFirst = backButton.subscribe(twice);
    const endSecond = backButton.subscribe(twice);
    endFirst();
    endFirst();
    const endDialog = backButton.subscribe(handler('dialog', asked, true), 'overlay');

    backButton.press();
    expect(asked).toEqual(['dialog']);

    endDialog();
    backButton.press();
    expect(asked).toEqual(['dialog', 'twice']);
    endSecond();
  });
});
