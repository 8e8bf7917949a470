/*
 * Draws the larger parts of the interface with sample data: headers, swipes, lists, sheets, camera
 * pages and onboarding. Small wrappers hold the state that a screen would hold, such as which
 * sheet is open, which categories are checked or which codes were read, and hand it down with the
 * callbacks that change it. That way the parts can be operated and not just looked at. Pieces that
 * need the whole page are marked `alone`; the others can stand in one list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { BaseBarCodeCameraMarker } from '@/components/camera/BaseBarCodeCameraMarker';
import { BaseCamera } from '@/components/camera/BaseCamera';
import { BaseQRCodeCamera } from '@/components/camera/BaseQRCodeCamera';
import { BaseQRCodeCameraMarker } from '@/components/camera/BaseQRCodeCameraMarker';
import { baseQRCodeCameraStyles } from '@/components/camera/baseQRCodeCameraStyles';
import { AppNotices } from '@/startup/AppNotices';
import { BaseList } from '@/components/list/BaseList';
import { BaseListCategoryFilterView } from '@/components/list/BaseListCategoryFilterView';
import { BaseOnboarding } from '@/components/onboarding/BaseOnboarding';
import { BaseOnboardingPage } from '@/components/onboarding/BaseOnboardingPage';
import { Overlay } from '@/components/overlay/Overlay';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { BaseBottomSheet } from '@/components/sheet/BaseBottomSheet';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { ZIGZAG_LINES_HEIGHT, ZigZagLines } from '@/components/sheet/ZigZagLines';
import { ZigZagLinesModal } from '@/components/sheet/ZigZagLinesModal';
import { Swipe } from '@/components/swipe/Swipe';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import type { Category } from '@/store/data/storeRecords';
import type { Piece } from './piece';

/**
 * The links run both ways: `1` lists `2` and `3`, and both name `1` as their parent. Keep the two
 * sides in step when changing an entry. The order matters too, since pieces pick by position:
 * `slice(0, 3)` is Moda with its two children, `slice(1, 2)` is Senhora alone.
 */
const categories: Category[] = [
  { id: '1', name: 'Moda', subCategories: ['2', '3'] },
  { id: '2', name: 'Senhora', parentCategoryId: '1', subCategories: [] },
  { id: '3', name: 'Homem', parentCategoryId: '1', subCategories: [] },
  { id: '4', name: 'Restaurantes e cafés', subCategories: [] },
  { id: '5', name: 'Casa e decoração', subCategories: [] },
];

/**
 * The texts double as list keys, so they must differ; the running number from `Artigo 1` to
 * `Artigo 5000` sees to that. The array is built once with the module and keeps its identity
 * between renders.
 */
const rows = Array.from({ length: 5000 }, (_, index) => `Artigo ${index + 1}`);

/**
 * Checking categories changes the `checked` state and nothing else here: `data` is handed on
 * whole, whatever is chosen.
 */
const ListOf = ({ data, isLoadingData }: { data: string[]; isLoadingData?: boolean }) => {
  // The starting choice is read on the first render alone. With rows it is Moda, Senhora and
  // Homem; without rows, as in the empty and the loading list, nothing is checked.
  const [checked, setChecked] = useState(data.length > 0 ? categories.slice(0, 3) : []);
  return (
    <BaseList
      withNavHeaderBar
      header="Artigos"
      data={data}
      isLoadingData={isLoadingData}
      keyExtractor={(item) => item}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <AppText style={styles.text}>{item}</AppText>
        </View>
      )}
      searchCategories={categories}
      checkedCategories={checked}
      onSearchChanged={setChecked}
    />
  );
};

/**
 * `lines` sets how tall the content grows. The index can serve as key because lines are never
 * reordered.
 */
const SheetContent = ({ lines }: { lines: number }) => (
  <View style={styles.sheetContent}>
    {Array.from({ length: lines }, (_, line) => (
      <AppText key={line} style={styles.text}>{`Linha ${line + 1}`}</AppText>
    ))}
  </View>
);

/**
 * The two flags are independent: opening the second sheet from within the first leaves the first
 * one open, so they lie over each other, and closing the second brings back the first. The notice
 * is mounted throughout, which lets its place be seen with no sheet, one sheet or two.
 */
const Sheets = () => {
  const [isFirstOpen, setIsFirstOpen] = useState(false);
  const [isSecondOpen, setIsSecondOpen] = useState(false);
  return (
    <OverlayHost>
      <HeaderBar title="Folhas" />
      <ActionButton label="Abrir" color={Colors.gray100} onPress={() => setIsFirstOpen(true)} style={styles.button} />
      <BottomSheet isVisible={isFirstOpen} title="Primeira" onClosePress={() => setIsFirstOpen(false)}>
        <SheetContent lines={6} />
        <ActionButton label="Outra" color={Colors.gray100} onPress={() => setIsSecondOpen(true)} />
      </BottomSheet>
      <BottomSheet isVisible={isSecondOpen} title="Segunda" onClosePress={() => setIsSecondOpen(false)}>
        <SheetContent lines={2} />
      </BottomSheet>
      <Overlay level="notice">
        <AppText style={styles.notice}>Aviso</AppText>
      </Overlay>
    </OverlayHost>
  );
};

/**
 * Starts open, so the sheet is there at the first look. Dismissing it sets the flag to false, and
 * the button is then the way to bring it back.
 */
const FixedSheet = () => {
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <HeaderBar title="Serviços" />
      <ActionButton label="Abrir" color={Colors.gray100} onPress={() => setIsShown(true)} style={styles.button} />
      <BaseBottomSheet show={isShown} height={400} onDismiss={() => setIsShown(false)}>
        <SheetContent lines={4} />
      </BaseBottomSheet>
    </>
  );
};

/**
 * Lists the texts in the order in which the camera reports them. Nothing is merged: a code
 * reported twice gives two lines, `1: abc` and `2: abc`, so repeated reports can be seen and
 * counted under `reads`.
 */
const Reader = () => {
  const [reads, setReads] = useState<string[]>([]);
  // The outer arrow is the initialiser that React calls once; the inner one is the callback it
  // keeps. The camera thus gets the same function at each render. Since that function never sees
  // newer state, it must append through `before`; reading `reads` directly would keep starting
  // from the empty list.
  const [read] = useState(() => (text: string) => setReads((before) => [...before, text]));
  return (
    <OverlayHost>
      <BaseQRCodeCamera headerBarTitle="Ler código" onQRCodeScan={read}>
        <View style={baseQRCodeCameraStyles.instructionsContainer} pointerEvents="none">
          <BaseQRCodeCameraMarker label="Aponte a câmara para o código" />
          <View testID="reads" style={styles.reads}>
            {reads.map((text, index) => (
              <AppText key={index} style={styles.onCamera}>{`${index + 1}: ${text}`}</AppText>
            ))}
          </View>
        </View>
      </BaseQRCodeCamera>
      <AppNotices />
    </OverlayHost>
  );
};

/**
 * The header bar follows from the variant: `walkthrough` turns it off, `bookingService` leaves it
 * on. The variant is spread afterwards, so a `withNavHeaderBar` in it would win. Titles are the
 * keys of the pages and must differ.
 */
const Pages = (variant: { walkthrough?: boolean; bookingService?: boolean }) => (
  <BaseOnboarding withNavHeaderBar={!variant.walkthrough} {...variant}>
    {['Reserve o seu lugar', 'Chegue e estacione', 'Boas compras'].map((title) => (
      <BaseOnboardingPage
        key={title}
        image={Images.imgBabyStrollerOnboardingPage1}
        title={title}
        description="Escolha o dia e a hora, e nós guardamos um lugar junto à entrada para si."
      />
    ))}
  </BaseOnboarding>
);

/**
 * A name is both the React key in the common list and the value of `piece` in the address, where
 * the first match is drawn. It must therefore be unique, also across the files beside this one,
 * whose lists are joined when no file is asked for.
 */
const pieces: Piece[] = [
  { name: 'header', draw: () => <HeaderBar title="Lojas" /> },
  { name: 'header with mini title', draw: () => <HeaderBar title="Lojas" miniTitle="Piso 1" /> },
  {
    name: 'header with a long title and a text button',
    draw: () => <HeaderBar title="Um título que não cabe numa só linha do ecrã" rightButtonLabel="Limpar" />,
  },
  {
    name: 'header with an active filter',
    draw: () => <HeaderBar title="Eventos" rightIcon={Images.icFilter} filterStyle={styles.filterMark} />,
  },
  {
    name: 'header with two icons',
    // The bar is dark here, so title and back icon are given a light colour along with it.
    draw: () => (
      <HeaderBar
        title="Loja"
        titleColor={Colors.white1}
        backIconTintColor={Colors.white1}
        backgroundColor={Colors.gray100}
        rightIcon={Images.icFilter}
        rightIcon2={Images.icClose}
      />
    ),
  },
  { name: 'header without back button', draw: () => <HeaderBar title="Perfil" hasIcon={false} /> },
  {
    name: 'swipe',
    // The handler does nothing, so what is seen after a swipe is the component's own response.
    draw: () => <Swipe label="Deslize para abrir" handleSwipe={() => undefined} style={styles.swipe} />,
  },
  {
    name: 'swipe, dark',
    draw: () => (
      <Swipe
        label="Deslize para enviar"
        handleSwipe={() => undefined}
        style={styles.swipe}
        backgrounColor={Colors.gray100}
        startTextColor={Colors.gray0}
        swipeableColor={Colors.gray0}
        iconColor={Colors.gray100}
        color={Colors.green50}
      />
    ),
  },
  {
    name: 'zig-zag lines',
    // Body and strips share one white on a grey ground, so they read as a single ticket and the
    // jagged edges stand out. The strips get their width as a number, while the body stretches
    // with its container.
    draw: () => (
      <View style={styles.ticket}>
        <ZigZagLines width={358} height={ZIGZAG_LINES_HEIGHT} color={Colors.white1} position="top" />
        <View style={styles.ticketBody} />
        <ZigZagLines width={358} height={ZIGZAG_LINES_HEIGHT} color={Colors.white1} />
      </View>
    ),
  },
  {
    name: 'bar-code marker',
    draw: () => (
      <View style={styles.dark}>
        <BaseBarCodeCameraMarker />
      </View>
    ),
  },
  { name: 'list', alone: true, draw: () => <ListOf data={rows} /> },
  { name: 'empty list', alone: true, draw: () => <ListOf data={[]} /> },
  { name: 'loading list', alone: true, draw: () => <ListOf data={[]} isLoadingData /> },
  {
    name: 'category filter',
    alone: true,
    // One child of Moda is checked and its sibling is not, which shows a parent with part of its
    // children chosen. The checked list passed in is fixed.
    draw: () => (
      <BaseListCategoryFilterView
        categories={categories}
        checkedCategories={categories.slice(1, 2)}
        cleanSearchLabel="Limpar filtros"
        saveSearchLabel="Ver resultados"
        onSavePress={() => undefined}
      />
    ),
  },
  { name: 'sheets', alone: true, draw: () => <Sheets /> },
  { name: 'fixed sheet', alone: true, draw: () => <FixedSheet /> },
  {
    name: 'ticket modal',
    alone: true,
    // Visibility is fixed and no closing handler is passed, so nothing in this piece takes the
    // modal away.
    draw: () => (
      <ZigZagLinesModal isVisible>
        <SheetContent lines={5} />
      </ZigZagLinesModal>
    ),
  },
  { name: 'walkthrough', alone: true, draw: () => <Pages walkthrough /> },
  { name: 'introduction', alone: true, draw: () => <Pages bookingService /> },
  { name: 'code reader', alone: true, draw: () => <Reader /> },
  { name: 'photographs', alone: true, draw: () => <BaseCamera headerBarTitle="Fotografar" overrideRenderCamera /> },
];

export default pieces;

/**
 * Where a font is spread, it comes first, so that the size and colour given after it win over what
 * the font may bring.
 */
const styles = StyleSheet.create({
  text: { ...fonts.lato.regular, fontSize: 16, color: Colors.gray90 },
  row: { paddingVertical: 20, paddingHorizontal: 20, borderBottomWidth: 1, borderBottomColor: Colors.gray20 },
  sheetContent: { gap: 12, padding: 20, backgroundColor: ScreenColors.main },
  button: { margin: 20, height: 55 },
  notice: { position: 'absolute', right: 20, bottom: 40, left: 20, padding: 20, backgroundColor: Colors.green20 },
  filterMark: { backgroundColor: Colors.gray100 },
  swipe: { alignSelf: 'center' },
  ticket: { padding: 20, backgroundColor: Colors.gray30 },
  ticketBody: { height: 60, backgroundColor: Colors.white1 },
  dark: { alignItems: 'center', paddingVertical: 20, backgroundColor: Colors.gray100 },
  reads: { minHeight: 100 },
  onCamera: { ...fonts.lato.bold, fontSize: 16, color: Colors.white1 },
});
