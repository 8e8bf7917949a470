import type { ShoppingServiceAdditionalInfo } from '@/store/shopping/shoppingRecords';

const placeTypes = ['store', 'location', 'amenity'];

/** Whether it can be shown on the indoor map. */
export const isPlace = ({ type }: Pick<ShoppingServiceAdditionalInfo, 'type'>): boolean => placeTypes.includes(type);
