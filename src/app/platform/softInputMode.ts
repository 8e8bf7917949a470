export type SoftInputMode = 'resize' | 'pan' | 'nothing';

let mode: SoftInputMode = 'nothing';
const listeners = new Set<() => void>();

/**
 * What happens to the screens when Android's keyboard comes up. The window reaches from edge to edge and the system no
 * longer makes it smaller for the keyboard, so the app's own frame does.
 */
export const softInputMode = {
  get: (): SoftInputMode => mode,
  set: (next: SoftInputMode) => {
    mode = next;
    listeners.forEach((listener) => listener());
  },
  subscribe: (listener: () => void): (() => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
