/*
 * Turns a post of the content site into the ShoppingService record that the app works with. Small
 * finders pick the terms that place a service in a group, and the read helpers take in fields that
 * may be missing or false. The same mapping serves the list and a single service, so a change to
 * it shows in both.
 */
import type { ShoppingServiceDTO, ShoppingServiceLevelDTO } from '@/features/content/services/contentSiteRecords';
import { defaultValueToStringOrUndefined } from '@/features/content/services/contentValues';
import { readNumber, readRecords, readText } from '@/services/outsideData';
import type { ContentTerm, ShoppingService, ShoppingServiceAdditionalInfo } from '@/store/shopping/shoppingRecords';

/**
 * Covers the ways in which a post can lack terms, so the finders can be given the raw field.
 */
type Terms = ContentTerm[] | false | null | undefined;

/** The first term that matches to the letter; a post without terms sends false. */
const findTerm =
  (field: 'slug' | 'name', value: string) =>
  (terms: Terms): ContentTerm | undefined =>
    readRecords(terms).find((term) => term[field] === value);

/**
 * Each finder is made once and gives back the whole term, or undefined when none matches. Callers
 * can therefore use the result as a yes or no, as the event screen does in its filter, or read its
 * slug and name.
 */
const mapShoppingServiceBookingCategoryItem = findTerm('slug', 'booking');
/**
 * This and the next two compare the name instead of the slug, and case counts: 'info' doesn't
 * match.
 */
const mapShoppingServiceInfoCategoryItem = findTerm('name', 'Info');
const mapShoppingServiceHighlightedCategoryItem = findTerm('name', 'Highlight');
const mapShoppingServiceSingleCategoryItem = findTerm('name', 'Single');
const mapShoppingServiceWorkCategoryItem = findTerm('slug', 'work');
const mapShoppingServiceFamilyCategoryItem = findTerm('slug', 'family');
const mapShoppingServiceParkingCategoryItem = findTerm('slug', 'parking');
const mapShoppingServiceFashionCategoryItem = findTerm('slug', 'fashion');
/**
 * The slug is 'xmas' although the field it fills is called christmasCategory.
 */
const mapShoppingServiceChristmasCategoryItem = findTerm('slug', 'xmas');
const mapShoppingServiceHospitalTeddoraCategoryItem = findTerm('slug', 'hospital-teddora');
/**
 * The one finder that is applied to service_categories; the same slug among service_types has no
 * effect.
 */
const mapShoppingServicePersonalShopperCategoryItem = findTerm('slug', 'personal-shopper');
const mapShoppingServiceOBRUCategoryItem = findTerm('slug', 'obru');

/** The first address that is one; an icon that was never chosen is sent as false. */
const getShoppingServiceIcon = (post: ShoppingServiceDTO): string | null =>
  [post.service_mobile_icon_url, post.service_mobile_custom_icon_url].find(
    (address): address is string => typeof address === 'string',
  ) ?? null;

/**
 * The site may send the place's id as a number, and the app keeps it as a string: 12 becomes '12'.
 * The type is passed on as sent.
 */
const mapShoppingServiceAdditionalInfoItem = (level: ShoppingServiceLevelDTO): ShoppingServiceAdditionalInfo => ({
  type: level.level_type,
  label: readText(level.level_link_name),
  mappedinLocationId: defaultValueToStringOrUndefined(level.level_mappedin_id),
  url: defaultValueToStringOrUndefined(level.level_link_url),
  phone: defaultValueToStringOrUndefined(level.level_phone),
  email: defaultValueToStringOrUndefined(level.level_email),
  text: defaultValueToStringOrUndefined(level.level_text),
});

/**
 * Several fields have rules of their own. Only a true boolean makes a service exclusive, so the
 * string 'true' doesn't. An empty first icon address still counts as an address and wins over the
 * custom one. A highlight image sent as false becomes an empty string, while a missing link or one
 * sent as false becomes undefined. Visibility is passed on without a default.
 */
export const mapFetchShoppingServicesResponse = (post: ShoppingServiceDTO): ShoppingService => {
  // Types and categories are separate lists of terms on a post, and each group must be looked up
  // in the right one.
  const { service_types: types, service_categories: categories } = post;
  return {
    id: post.ID,
    icon: getShoppingServiceIcon(post),
    title: readText(post.post_title) ?? '',
    isExclusive: post.service_exclusive === true,
    bookingCategory: mapShoppingServiceBookingCategoryItem(types),
    infoCategory: mapShoppingServiceInfoCategoryItem(types),
    highlightedCategory: mapShoppingServiceHighlightedCategoryItem(types),
    singleCategory: mapShoppingServiceSingleCategoryItem(types),
    workCategory: mapShoppingServiceWorkCategoryItem(types),
    familyCategory: mapShoppingServiceFamilyCategoryItem(types),
    parkingCategory: mapShoppingServiceParkingCategoryItem(types),
    fashionCategory: mapShoppingServiceFashionCategoryItem(types),
    christmasCategory: mapShoppingServiceChristmasCategoryItem(types),
    hospitalTeddoraCategory: mapShoppingServiceHospitalTeddoraCategoryItem(types),
    personalShopperCategory: mapShoppingServicePersonalShopperCategoryItem(categories),
    obruCategory: mapShoppingServiceOBRUCategoryItem(types),
    description: readText(post.post_excerpt),
    serviceTitle: readText(post.service_mobile_card_label),
    highlight_card_label: readText(post.service_mobile_card_label),
    highlight_image: post.service_mobile_highlight_image === false ? '' : readText(post.service_mobile_highlight_image),
    image: readText(post.featured_image),
    additionalInfos: readRecords(post.service_levels).map(mapShoppingServiceAdditionalInfoItem),
    link: readText((post.service_link || undefined)?.url),
    loginActive: post.service_mobile_login_active ?? false,
    isVisible: post.service_visibility_mobile,
    mobileOrder: readNumber(post.service_mobile_order),
  };
};

/** The site sends the same post for one service as in the list. */
export const mapFetchShoppingServiceDetailsResponse = mapFetchShoppingServicesResponse;
