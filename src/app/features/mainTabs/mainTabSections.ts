/*
 * Maps the `type` of a home tab's entry to the component that draws it. Each row holds a loader,
 * not the component, so a section's module is imported only when its loader is called. A caller
 * passes the type to `findSection`, loads what the row names and gives it the entry together with
 * the row's fixed props. The keys have to match the configured types letter for letter, since an
 * unmatched type finds no row.
 */
import type { LoadComponent } from '@/components/loading/LateComponent';

/**
 * Every field is optional, so a caller must handle a row without a loader. The fixed props are one
 * object per row, shared by all entries of that type, and must not be changed in place.
 */
export interface SectionRow {
  /** Gives the component, which gets the section's entry as `contentConfig`. Without it the section draws nothing. */
  load?: LoadComponent<any>;
  /** What the section is given besides. */
  props?: object;
  /** Stays at the top while the list scrolls, when its entry says "sticky". */
  canStick?: boolean;
}

/** The sections of home tabs by the `type` of their entry. A section is a row here and a component of its feature. */
const sections = {
  hero_slider: { load: async () => (await import('@/features/home/hero/HeroSlider')).HeroSlider },
  hero_banner: { load: async () => (await import('@/features/home/hero/HeroBanner')).HeroBanner },
  shopping_status: {
    // Sticking takes two consents: `canStick` here and "sticky" in the entry. An entry of type
    // `hero_slider` that says "sticky" still scrolls away, because its row lacks the flag.
    load: async () => (await import('@/features/home/visit/ShoppingStatus')).ShoppingStatus,
    props: { isOverlay: false },
    canStick: true,
  },
  plan_your_visit_section: {
    load: async () => (await import('@/features/home/visit/PlanYourVisitSection')).PlanYourVisitSection,
  },
  zp_pills: { load: async () => (await import('@/features/home/banners/ZPPillsBanner')).ZPPillsBanner },
  action_banner: { load: async () => (await import('@/features/home/banners/ActionBanner')).ActionBanner },
  double_action_banner: {
    load: async () => (await import('@/features/home/banners/DoubleActionBanner')).DoubleActionBanner,
  },
  stores_banner: { load: async () => (await import('@/features/home/banners/StoresBanner')).StoresBanner },
  map_banner: { load: async () => (await import('@/features/home/banners/MapBanner')).MapBanner },
  space: { load: async () => (await import('@/features/home/banners/Space')).Space },
  shopping_schedules_list: {
    // The component belongs to another feature; the fixed prop sets how it looks in a home tab
    // without the configuration having a say.
    load: async () => (await import('@/features/shopping/info/components/ShoppingSchedulesList')).ShoppingSchedulesList,
    props: { showIcon: false },
  },
  store_car_location_banner: {
    // Sticks under the same condition as the shopping status; where several sections stick, the
    // next one pushes the previous one away.
    load: async () => (await import('@/features/carLocation/components/StoreCarLocationBanner')).StoreCarLocationBanner,
    canStick: true,
  },
  active_services_banner: {
    load: async () => (await import('@/features/home/visit/ActiveServicesBanner')).ActiveServicesBanner,
    canStick: true,
  },
  user_benefits: {
    load: async () => (await import('@/features/home/rewards/UserBenefitsBanner')).UserBenefitsBanner,
  },
  shopping_services_card_list: {
    load: async () =>
      (await import('@/features/shopping/services/components/ShoppingServicesCardList')).ShoppingServicesCardList,
  },
  quick_access_card_list: {
    load: async () => (await import('@/features/shopping/services/components/QuickAccessCardList')).QuickAccessCardList,
  },
  events_card_list: {
    load: async () => (await import('@/features/home/events/EventsCardList')).EventsCardList,
  },
  movies_card_list: {
    load: async () => (await import('@/features/home/movies/MoviesCardList')).MoviesCardList,
  },
  lifestyle_articles_card_list: {
    load: async () => (await import('@/features/home/articles/LifestyleArticlesCardList')).LifestyleArticlesCardList,
  },
  fashion_articles_card_list: {
    load: async () => (await import('@/features/home/articles/FashionArticlesCardList')).FashionArticlesCardList,
  },
  vantor_hub_deals_carousel: {
    load: async () => (await import('@/features/home/deals/VantorHubDealsCarousel')).VantorHubDealsCarousel,
  },
  wordpress_deals_carousel: {
    load: async () => (await import('@/features/home/deals/WordPressDealsCarousel')).WordPressDealsCarousel,
  },
  wordpress_banner_slider: {
    load: async () => (await import('@/features/home/contentBanners/WordPressBannerSlider')).WordPressBannerSlider,
  },
  book_baby_stroller_banner: {
    load: async () =>
      (await import('@/features/babyStroller/components/BookBabyStrollerBanner')).BookBabyStrollerBanner,
  },
  loyalty_rewards_banner: {
    load: async () => (await import('@/features/home/rewards/LoyaltyRewardsBanner')).LoyaltyRewardsBanner,
  },
  loyalty_rewards_hero_banner: {
    load: async () => (await import('@/features/home/rewards/LoyaltyRewardsHeroBanner')).LoyaltyRewardsHeroBanner,
  },
  loyalty_rewards_card_list: {
    load: async () => (await import('@/features/home/rewards/LoyaltyRewardsCardList')).LoyaltyRewardsCardList,
  },
  scan_receipts_banner: {
    load: async () => (await import('@/features/home/rewards/ScanReceiptsBanner')).ScanReceiptsBanner,
  },
  exclusive_content_banner: {
    load: async () => (await import('@/features/home/contentBanners/ExclusiveContentBanner')).ExclusiveContentBanner,
  },
  exclusive_content_small_banner: {
    // Shares its module with the row above and picks the other export, so a tab that shows both
    // banners loads that module once.
    load: async () =>
      (await import('@/features/home/contentBanners/ExclusiveContentBanner')).ExclusiveContentSmallBanner,
  },
} satisfies Record<string, SectionRow>;

/**
 * The union of the keys above. It stays exact because the table uses `satisfies`: the rows are
 * checked against `SectionRow` while the keys keep their literal names. With a `Record<string,
 * SectionRow>` annotation this type would widen to `string`.
 */
export type MainTabSectionType = keyof typeof sections;

/** Nothing for a type that this build does not know. */
export const findSection = (type: string): SectionRow | undefined =>
  Object.hasOwn(sections, type) ? sections[type as MainTabSectionType] : undefined;
