import { MessageDialog } from './MessageDialog';

/** The question before the visitor's account is deleted: a message whose only button says yes. */
export const DeleteAccountDialog = () => <MessageDialog />;
