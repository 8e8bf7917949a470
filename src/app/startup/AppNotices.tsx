import { AppBaseModal } from '@/components/baseModals/AppBaseModal';
import { AppDialog } from '@/components/dialogs/AppDialog';

import { ownPanelComponents, sheetComponents } from './baseModalComponents';
import { dialogComponents } from './dialogComponents';

/** The hosts of the open dialog and the open panel, with all that features hand in for them. */
export const AppNotices = () => (
  <>
    <AppDialog components={dialogComponents} />
    <AppBaseModal sheets={sheetComponents} ownPanels={ownPanelComponents} />
  </>
);
