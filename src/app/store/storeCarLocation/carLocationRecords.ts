/** A pillar of the car park; the saved car location is one of them, dated anew when the list is from an earlier day. */
export interface ParkingQRCode {
  QRCodeId: string;
  mappedinLocationId?: string;
  SMSText?: string;
  pillar?: string | number;
  floor?: string | number;
  zone?: string | number;
  /** When the list was loaded: ISO 8601 to the second with the local offset */
  date: string;
}

/** A saved car location that feedback may be asked for. */
export interface CarLocationStartDate {
  date: string;
  asked: boolean;
  userId: string;
}
