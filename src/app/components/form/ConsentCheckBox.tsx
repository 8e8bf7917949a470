/*
 * Draws one consent item as a check box and turns a tap on a link in its text into a dispatched
 * web view navigation. The ticked state stays with the caller, who gets the item's id on a press.
 */
import { type CheckBoxLink, FormCheckBox } from '@/components/form/FormCheckBox';
import { gaps } from '@/constants/spacing';
import { navigateWebView } from '@/navigation/navigate';
import type { ConsentItem } from '@/store/config/remoteConfiguration';
import { useAppDispatch } from '@/store/hooks';

interface ConsentCheckBoxProps {
  item: ConsentItem;
  isTicked?: boolean;
  onPress: (id: string) => void;
  isSquare?: boolean;
}

/** A box that a visitor ticks to agree; the documents that its text names open in the app. */
export const ConsentCheckBox = ({ item, isTicked, onPress, isSquare }: ConsentCheckBoxProps) => {
  const dispatch = useAppDispatch();

  const openDocument = ({ url }: CheckBoxLink) => {
    // A link with no url, or an empty one, does nothing when tapped.
    if (url) dispatch(navigateWebView({ url, typeUri: 'application/pdf' }));
  };

  return (
    <FormCheckBox
      checkbox={item}
      gapY={gaps.normal}
      id={item.id}
      onLinkPress={openDocument}
      onPress={onPress}
      square={isSquare}
      value={isTicked}
    />
  );
};
