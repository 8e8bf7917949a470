/*
 * Puts the app's dialogs, base modals and snackbars on show, one per piece, with Portuguese sample
 * content. A piece pairs a name with a store task; drawing it mounts a screen full of text, and
 * the task is dispatched once that screen is there. Unmounting closes whatever was opened, so
 * pieces can follow one another on the same store. The tasks are built when the module loads, but
 * none of them runs before its piece is drawn.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';

import { AppNotices } from '@/startup/AppNotices';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { Snackbar } from '@/components/snackbar/Snackbar';
import { Countries } from '@/constants/Countries';
import { Images } from '@/constants/Images';
import {
  hideBaseModal,
  showBabyStrollerModal,
  showConsultantBaseModal,
  showCountryCodeBaseModal,
  showDealAndRewardsBaseModal,
  showGiftCardBoxBaseModal,
  showLoginBaseModal,
  showScanBaseModal,
  showStoreCarLocationBaseModal,
} from '@/notices/baseModals';
import {
  hideDialog,
  showConfirmSMSPinDialog,
  showDeleteAccountDialog,
  showFootfallMessageDialog,
  showFootfallTutorialDialog,
  showGenericErrorDialog,
  showKuporaDealsApplyCouponDialog,
  showMediaPickerDialog,
  showMessageDialog,
  showSelectOptionDialog,
  showTutorialDialog,
  showWebViewDialog,
} from '@/notices/dialogs';
import { hideSnackbar, showSnackbar } from '@/notices/snackbar';
import { appStore, type StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { DialogActions } from '@/store/dialog/dialogSlice';
import { UserActions } from '@/store/user/userSlice';
import type { Piece } from './piece';

/**
 * Needs a task that stays the same object between renders: the effect depends on it, so a new one
 * each time would close and reopen the notice.
 */
const Stage = ({ open }: { open: StoreTask<unknown> }) => {
  // The store outlives this component, so the cleanup hides all three kinds of notice without
  // asking which one was opened. Left out, a dialog would still be open when the next piece is
  // drawn. It undoes nothing else that a task has dispatched, such as a login.
  useEffect(() => {
    appStore.dispatch(open);
    return () => {
      appStore.dispatch(hideDialog());
      appStore.dispatch(hideBaseModal());
      appStore.dispatch(hideSnackbar());
    };
  }, [open]);
  // The 24 lines give the notices a filled screen to lie over, so a picture shows how the
  // background looks behind them.
  return (
    <OverlayHost>
      <View style={{ flex: 1, padding: 20, gap: 12 }}>
        {Array.from({ length: 24 }, (_, line) => (
          <Text key={line}>The screen below goes on here, line {line + 1}.</Text>
        ))}
      </View>
      <Snackbar />
      <AppNotices />
    </OverlayHost>
  );
};

/**
 * The closure hands the same `open` to each draw, which keeps the effect in `Stage` from running
 * again on a mere redraw.
 */
const stage = (name: string, open: StoreTask<unknown>): Piece => ({
  name,
  alone: true,
  draw: () => <Stage open={open} />,
});

/**
 * 46 characters repeated 40 times make 1840, more than a phone screen holds, to show what a dialog
 * does with text that is too long for it.
 */
const longText = 'A text that goes on for a while, as terms do. '.repeat(40);
/**
 * The id is the position, 0 for Domingo to 6 for Sábado, the same numbering as JavaScript's
 * `getDay`. The option picked below, `weekdays[2]`, is therefore Terça-feira.
 */
const weekdays = [
  'Domingo',
  'Segunda-feira',
  'Terça-feira',
  'Quarta-feira',
  'Quinta-feira',
  'Sexta-feira',
  'Sábado',
].map((name, id) => ({ id, name }));
/**
 * The name is repeated beside the country so that an entry has the `id` and `name` of a plain
 * option as well; the searchable list and the phone codes share this array.
 */
const countries = Countries.map((country, index) => ({ id: String(index), country, name: country.name }));
/**
 * Builds a task that logs in a sample user. What the user lacks matters here: a caller names only
 * the fields that the modal should find already filled in.
 */
const signIn =
  (fields: object): StoreTask<void> =>
  (dispatch) => {
    // `fields` comes last, so it can replace the defaults as well as add to them.
    const user = { id: '1', email: 'ana@example.com', name: 'Ana', fullName: 'Ana', ...fields };
    dispatch(UserActions.login({ id: '1', token: 'token' }, user));
  };

/**
 * The gallery test takes a picture of a piece under its name, with other characters than letters,
 * digits and underscores turned into dashes. Two pieces of the same name would overwrite each
 * other's picture.
 */
const pieces: Piece[] = [
  stage('message', showMessageDialog('Reserva cancelada', 'A sua reserva foi cancelada com sucesso.', 'OK')),
  stage('question', showMessageDialog('Cancelar a reserva?', longText, 'Cancelar reserva', null, 'Voltar')),
  stage('short', showMessageDialog('Guardado', null, 'OK')),
  stage('error', showGenericErrorDialog()),
  stage(
    'option',
    showSelectOptionDialog({
      title: 'Dia da semana',
      options: weekdays,
      selectedOption: weekdays[2],
      // The pieces are there to be looked at, so a choice leads nowhere.
      onOptionPress: () => undefined,
    }),
  ),
  stage(
    'search',
    showSelectOptionDialog({
      title: 'País',
      options: countries,
      showSearch: true,
      onOptionPress: () => undefined,
    }),
  ),
  stage(
    'tutorial',
    showTutorialDialog(
      Images.icCouponFilled,
      null,
      ['#E53138'],
      'Descontos',
      'Guarde aqui os seus descontos.',
      'Entendi',
      '#E53138',
    ),
  ),
  stage('serviceTutorial', (dispatch) =>
    dispatch(
      DialogActions.showQUVATutorialDialog({
        icon: Images.icMeetingPodsTutorial,
        title: 'Salas de reunião',
        description: 'Reserve uma sala para trabalhar.',
      }),
    ),
  ),
  stage(
    'pin',
    showConfirmSMSPinDialog(
      'Confirme o código',
      'Introduza o código de seis algarismos que enviámos por SMS para o telefone da loja.',
      'Confirmar',
      6,
    ),
  ),
  stage(
    'applyCoupon',
    showKuporaDealsApplyCouponDialog('Receber o cupão', 'Escolha como o quer receber.', true, () => undefined),
  ),
  stage('webView', showWebViewDialog('/site/novidades')),
  stage(
    'mediaPicker',
    showMediaPickerDialog(() => undefined),
  ),
  stage('deleteAccount', showDeleteAccountDialog('Eliminar conta', 'Os seus dados serão apagados.', 'Eliminar')),

  stage('login', showLoginBaseModal('smart_parking')),
  stage(
    'phone',
    showCountryCodeBaseModal({
      options: countries,
      selectedOption: countries[5],
      onOptionPress: () => undefined,
    }),
  ),
  stage('scan', showScanBaseModal()),
  stage('rewards', showDealAndRewardsBaseModal()),
  stage('stroller', showBabyStrollerModal({ lockId: '1', phone: '912345678', pin: '1234' })),
  stage('carLocation', showStoreCarLocationBaseModal({ item: { serviceTitle: 'Localização do carro' } })),
  stage(
    'consultant',
    showConsultantBaseModal({
      item: { name: 'Sofia Martins' },
      consultant: {
        type: 'Consultora de imagem',
        bio: 'Ajuda a escolher o que lhe fica bem.',
        slogan: 'Vista-se de si.',
      },
      onBookingPress: () => undefined,
    }),
  ),
  stage(
    'footfallLevels',
    showFootfallMessageDialog('Movimento nas lojas', 'A cor diz-lhe quanta gente está no centro.', 'people', 'Entendi'),
  ),
  stage('footfallTutorial', showFootfallTutorialDialog({})),
  stage('giftCardBox', showGiftCardBoxBaseModal()),
  stage('feedback', (dispatch) => dispatch(BaseModalActions.showFeedbackModal({ quvaConfigType: 'CO_WORKING' }))),
  stage('loginMobileError', (dispatch) =>
    dispatch(BaseModalActions.showLoginMobileErrorModal({ unlockTime: '', onResendCodePress: () => undefined })),
  ),
  stage('invoice', (dispatch) => dispatch(BaseModalActions.showInvoiceRegistrationModal())),
  stage('askInfo', (dispatch) => {
    // The user has to be in the store before the modal opens. This one has neither gender nor
    // birth date, so both are left to ask for.
    dispatch(signIn({}));
    dispatch(BaseModalActions.showAskExtraInfoModal());
  }),
  stage('askBirthDate', (dispatch) => {
    // The same user with a gender, which leaves less to ask for than in the piece above.
    dispatch(signIn({ gender: 'Female' }));
    dispatch(BaseModalActions.showAskExtraInfoModal());
  }),

  stage('errorOverModal', (dispatch) => {
    // The modal opens first and the dialog 100 ms later, so that it comes over something already
    // on the screen. The gallery test waits 500 ms before it looks, which leaves room for both.
    dispatch(showScanBaseModal());
    setTimeout(() => dispatch(showGenericErrorDialog()), 100);
  }),
  stage('modalOverDialog', (dispatch) => {
    // The same pair in reverse order, because which notice ends up in front may depend on which
    // came first.
    dispatch(showGenericErrorDialog());
    setTimeout(() => dispatch(showScanBaseModal()), 100);
  }),
  stage('snackbarError', showSnackbar('O código não é válido.', AlertType.ERROR, true, null, true, 'Código inválido')),
  stage('snackbarSuccess', showSnackbar('Desconto aplicado.', AlertType.SUCCESS, true, null, true, '')),
];

export default pieces;
