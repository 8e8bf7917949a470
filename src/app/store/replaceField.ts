/** Whether two values from a back end or the device say the same. What is undefined counts as missing, as in storage. */
const isSameData = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const [first, second] = [one as Record<string, unknown>, other as Record<string, unknown>];
  return Object.keys({ ...first, ...second }).every((field) => isSameData(first[field], second[field]));
};

/** Leaves the state as it is when the new value says the same: an equal answer draws nothing anew and wakes no effect. */
export const replaceField = <State, Field extends keyof State>(
  state: State,
  field: Field,
  value: State[Field],
): State => (isSameData(state[field], value) ? state : { ...state, [field]: value });
