/*
 * Presses an area whose handler returns a function instead of doing something, and expects the
 * press to throw with advice to dispatch it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { PressArea } from '@/components/buttons/PressArea';

it('complains while developing when a press only makes a task, which nobody runs', async () => {
  const task = jest.fn();
  const makeTask = () => task;
  await render(<PressArea accessibilityLabel="Eventos" onPress={makeTask} />);
  await expect(async () => fireEvent.press(screen.getByLabelText('Eventos'))).rejects.toThrow('has to be dispatched');
});
