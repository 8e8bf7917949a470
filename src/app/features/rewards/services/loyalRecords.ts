/** "LEVELS" gives the number of levels; each has its own, such as "LEVEL-2-VALUE". */
type Traits = Record<string, unknown>;

/** What a visitor has collected, as the accumulators' back end sends it. */
export interface UserAccumulatorDTO {
  id: number;
  type: string;
  balance: number;
  limit: number;
  times_reached_limit: number;
  date_start: string;
  date_end: string;
  name: string;
  traits?: Traits | null;
}

export interface AccumulatorTypeDTO {
  identifier: string;
  name: string;
  limit: number;
  traits?: Traits | null;
}
