/** A borrowed baby stroller. */
export interface BabyStrollerTrip {
  lockId: string;
  tripId: string;
}

/** A returned baby stroller that feedback may be asked for. */
export interface BabyStrollerFeedbackRecord extends BabyStrollerTrip {
  userId: string;
  date: string;
  asked: boolean;
}
