import { LateComponent } from '@/components/loading/LateComponent';
import type { LoadComponent } from '@/components/loading/LateComponent';

interface LateSectionProps<Props extends object> {
  /** None while the section is not built. */
  load?: LoadComponent<Props>;
  given: Props;
}

const leaveEmpty = () => undefined;

/**
 * A part of a tab whose code is loaded when it is first shown. One that cannot be loaded or drawn leaves its place
 * empty; the next pull to refresh tries again.
 */
export const LateSection = <Props extends object>({ load, given }: LateSectionProps<Props>) =>
  load ? <LateComponent load={load} componentProps={given} onFailure={leaveEmpty} /> : null;
