import type { ShoppingInfo, ShoppingOpeningHours } from '@/store/shopping/shoppingRecords';
import { ShoppingTypes } from '@/store/shopping/shoppingTypes';
import { sliceReducer } from '@/store/sliceReducer';

interface ShoppingState {
  info: ShoppingInfo | null;
  /** Today's hours of the centre. */
  openingHours: ShoppingOpeningHours | null;
  isOpen: boolean;
}

type Root = { shopping: ShoppingState };

export const ShoppingActions = {
  setInfo: (info: ShoppingInfo) => ({ type: ShoppingTypes.SET_INFO, payload: info }),
  setOpeningHours: (openingHours: ShoppingOpeningHours | null) => ({
    type: ShoppingTypes.SET_OPENING_HOURS,
    payload: openingHours,
  }),
  setStatus: (isOpen: boolean) => ({ type: ShoppingTypes.SET_STATUS, payload: isOpen }),
};

export const ShoppingSelectors = {
  state: (state: Root) => state.shopping,
  info: (state: Root) => state.shopping.info,
  openingHours: (state: Root) => state.shopping.openingHours,
  isOpen: (state: Root) => state.shopping.isOpen,
};

const initialState: ShoppingState = { info: null, openingHours: null, isOpen: false };

export default sliceReducer<ShoppingState, typeof ShoppingActions>(initialState, {
  [ShoppingTypes.SET_INFO]: 'info',
  [ShoppingTypes.SET_OPENING_HOURS]: 'openingHours',
  [ShoppingTypes.SET_STATUS]: 'isOpen',
});
