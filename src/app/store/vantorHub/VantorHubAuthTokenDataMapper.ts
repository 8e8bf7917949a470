import dayjs from 'dayjs';

import type { VantorHubAuthTokenData } from '@/store/vantorHub/vantorHubRecords';

/** The body that the platform's token services send. */
export interface VantorHubAuthTokenDataDTO {
  accessToken: string;
  /** Milliseconds since the epoch, or a date-time text. */
  expiresIn?: number | string;
  tokenType?: string;
  scope?: string;
}

const mapExpiry = (expiresIn?: number | string): string | undefined => {
  const date = dayjs(expiresIn);
  return date.isValid() ? date.toISOString() : undefined;
};

export const VantorHubAuthTokenDataMapper = {
  mapDTOToModel: ({ accessToken, expiresIn, tokenType, scope }: VantorHubAuthTokenDataDTO): VantorHubAuthTokenData => ({
    accessToken,
    expiresIn: mapExpiry(expiresIn),
    tokenType,
    scope,
  }),
};
