import type { LoadComponent } from '@/components/loading/LateComponent';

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
  shopping_schedules_list: { props: { showIcon: false } },
  store_car_location_banner: { canStick: true },
  active_services_banner: { canStick: true },
  user_benefits: {},
  shopping_services_card_list: {},
  quick_access_card_list: {},
  events_card_list: {},
  movies_card_list: {},
  lifestyle_articles_card_list: {},
  fashion_articles_card_list: {},
  vantor_hub_deals_carousel: {},
  wordpress_deals_carousel: {},
  wordpress_banner_slider: {},
  book_baby_stroller_banner: {},
  loyalty_rewards_banner: {},
  loyalty_rewards_hero_banner: {},
  loyalty_rewards_card_list: {},
  scan_receipts_banner: {},
  exclusive_content_banner: {},
  exclusive_content_small_banner: {},
} satisfies Record<string, SectionRow>;

export type MainTabSectionType = keyof typeof sections;

/** Nothing for a type that this build does not know. */
export const findSection = (type: string): SectionRow | undefined =>
  Object.hasOwn(sections, type) ? sections[type as MainTabSectionType] : undefined;
