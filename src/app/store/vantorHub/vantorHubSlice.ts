/*
 * Keeps two bearer tokens side by side, one for deals and one for user accounts. Each has its own
 * action, field and selector, so renewing one does not touch the other.
 */
import type { VantorHubAuthTokenData } from '@/store/vantorHub/vantorHubRecords';
import { sliceReducer } from '@/store/sliceReducer';
import { VantorHubTypes } from '@/store/vantorHub/vantorHubTypes';

/** The platform's bearer tokens. Signing out leaves them: they belong to the app, not to the visitor. */
interface VantorHubState {
  /** Deals */
  authTokenData?: VantorHubAuthTokenData;
  /** User accounts */
  plazanetAuthTokenData?: VantorHubAuthTokenData;
}

type Root = { vantorHub: VantorHubState };

export const VantorHubActions = {
  setAuthTokenData: (tokenData: VantorHubAuthTokenData) => ({
    type: VantorHubTypes.SET_AUTH_TOKEN_DATA,
    payload: tokenData,
  }),
  setPlazanetAuthTokenData: (tokenData: VantorHubAuthTokenData) => ({
    type: VantorHubTypes.SET_PLAZANET_AUTH_TOKEN_DATA,
    payload: tokenData,
  }),
};

/**
 * The selectors hand out a token as it was set and do not look at `expiresIn`; whether it still
 * holds is for the caller to find out.
 */
export const VantorHubSelectors = {
  state: (state: Root) => state.vantorHub,
  authTokenData: (state: Root) => state.vantorHub.authTokenData,
  plazanetAuthTokenData: (state: Root) => state.vantorHub.plazanetAuthTokenData,
};

/**
 * Neither token is there at the start, so readers have to expect undefined until the matching
 * action has run.
 */
const initialState: VantorHubState = { authTokenData: undefined, plazanetAuthTokenData: undefined };

export default sliceReducer<VantorHubState, typeof VantorHubActions>(initialState, {
  [VantorHubTypes.SET_AUTH_TOKEN_DATA]: 'authTokenData',
  [VantorHubTypes.SET_PLAZANET_AUTH_TOKEN_DATA]: 'plazanetAuthTokenData',
});
