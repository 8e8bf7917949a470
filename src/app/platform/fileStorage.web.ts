/*
 * Asks the demo centre for a file's download address; the path is escaped to stay one query value.
 */
import { demoCentre } from '@/platform/demoCentre';
import type { FileStorage } from './fileStorage';

export type { FileStorage };

export const fileStorage: FileStorage = {
  getDownloadUrl: async (path) =>
    (await demoCentre.get<{ url: string }>(`storage/address?path=${encodeURIComponent(path)}`)).url,
};
