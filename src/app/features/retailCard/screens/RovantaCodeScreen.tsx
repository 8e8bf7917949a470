/*
 * Turns a typed code into a linked card in two steps: the code and its token are exchanged for a
 * card token, and that token links the card number. The route brings the number and the first
 * token; asking for another code replaces the token. At the end either a running parking
 * registration is finished or the result screen opens.
 */
import { useState } from 'react';

import { CodeForm } from '@/components/form/CodeForm';
import { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { useConfirmedCode } from '@/features/userAuth/components/useConfirmedCode';
import { navigateRovantaAssociationResult } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { endRegistration } from '../store/endRegistration';
import { linkCard, proveCard } from '../store/linkCard';
import { requestCardCode } from '../store/requestCardCode';

/** Takes the code that proves that the visitor holds the card, and links the card. */
const RovantaCodeScreen = () => {
  // The rest in `params` still holds the licence plate and payment method, which `endRegistration`
  // reads, besides the first token and the contact.
  const {
    cardNumber = '',
    navigationCallbackKey,
    navigationCallbackParams,
    ...params
  } = useScreenParams<'RovantaCode'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const countdown = useCodeCountdown();
  const [code, setCode] = useState('');
  const [hasError, setHasError] = useState(false);
  /** A new code comes with a token of its own. */
  const [latestToken, setLatestToken] = useState<string>();
  /** Centres that know no texts of this screen's own have them where another screen for codes has its. */
  const ownText = (name: string, other: string) =>
    text(`rovanta_card_association_code_screen_${name}_label`) || text(`book_baby_stroller_form_code_screen_${other}`);
  // The token of the latest code wins over the one from the route, because a code is proved
  // together with its own token.
  const nonceToken = latestToken ?? params.nonceToken ?? '';

  const changeCode = (next: string) => {
    if (next !== code) setHasError(false);
    setCode(next);
  };

  // The countdown restarts whatever the answer is. Without a new token the former one stays in
  // use.
  const resend = async () => {
    const request = await dispatch(requestCardCode(cardNumber, LoadingTypes.APP));
    countdown.restart();
    if (request?.nonceToken) setLatestToken(request.nonceToken);
  };

  const confirmCode = useConfirmedCode((typed) => dispatch(proveCard(nonceToken, typed)));

  const confirm = async () => {
    const cardToken = await confirmCode(code);
    // Compared with undefined on purpose: that alone means the code was not confirmed, and an
    // empty token would go on to linking.
    if (cardToken === undefined) {
      setHasError(true);
      return;
    }
    // The order matters: `endRegistration` runs only after linking has succeeded, and the result
    // screen opens only if there was no registration to end. If linking fails, the visitor stays
    // here without the code being marked as wrong.
    if ((await dispatch(linkCard(cardNumber, cardToken))) && !endRegistration(params, true)) {
      navigateRovantaAssociationResult({ navigationCallbackKey, navigationCallbackParams, remove: undefined });
    }
  };

  return (
    <CodeForm
      buttonLabel={text('book_baby_stroller_form_code_screen_next')}
      code={code}
      countdown={countdown}
      description={fillPlaceholders(text('smart_parking_rovanta_card_code_screen_subtitle'), {
        phone_number: params.contact,
      })}
      errorText={hasError ? text('rovanta_card_association_code_screen_error_label') : undefined}
      hasHighButton
      keyboardType="number-pad"
      heading={ownText('title', 'title')}
      onCodeChange={changeCode}
      onConfirm={() => void confirm()}
      onResendPress={() => void resend()}
      resendLabel={ownText('resend', 'button_label')}
      title={text('rovanta_card_association_code_screen_header_bar_label')}
    />
  );
};

export default RovantaCodeScreen;
