/*
 * Describes the list's entries as a union told apart by the literal in `type`; a check on it also
 * narrows `content` to the matching shape.
 */
import type { NavigateActionParams } from '@/navigation/bannerActions';

interface MoreListEntry<Type extends string, Content> {
  /** Also the key of the icon's address. */
  id: string;
  type: Type;
  name: string;
  content: Content;
}

export type NavigateItem = MoreListEntry<
  'more_list_navigate_item',
  { navigate_to: string; params?: NavigateActionParams }
>;

export type MessengerItem = MoreListEntry<'more_list_messenger_item', { messenger_link: string }>;

export type MoreListItem = NavigateItem | MessengerItem;
