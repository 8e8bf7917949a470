/*
 * Defines the calls to the receipt service: sending a scan, reading one receipt or a visitor's
 * list, and changing a status. All share one caller, which adds the headers and passes answers
 * through the same envelope check. A scan needs an extra step before its call, because the picture
 * must first be read into a form. Failures there come back as an ordinary error response, not as
 * an exception.
 */
import axios from 'axios';

import { visitorCallsOf } from '@/features/userAuth/services/visitorCalls';
import { type APIResponse, genericAPIErrorResponse } from '@/services/apiResponse';
import type { ReadAnswer } from '@/services/runCall';
import { getAppId, getUserToken, getZELAPI, getZELAPIKey, getZELAPIService } from '@/services/serviceRegistry';
import { readFormFile } from '@/platform/formFile';

import type { ScanReceiptDTO } from './scanReceiptMapper';
import type { ScanReceiptsStatus } from './scanReceiptRecords';

/** Only the number 0 is a success. */
const readEnvelope: ReadAnswer = ({ data: body }, isAccepted) => {
  const envelope = body as { error_code?: unknown; data?: unknown } | null | undefined;
  // An HTTP success is not enough: the body must also be an object. `typeof null` is "object" too,
  // hence the separate check before `error_code` is read.
  if (!isAccepted || typeof envelope !== 'object' || envelope === null) return { isSuccessful: false };
  // The comparison is strict, so the string "0" or a missing code counts as a failure; `data` is
  // passed on even then.
  return { isSuccessful: envelope.error_code === 0, data: envelope.data };
};

const call = visitorCallsOf({
  http: axios.create(),
  getService: getZELAPIService,
  getBase: getZELAPI,
  // A function and not a fixed object, so key, app id and token are not frozen at the moment this
  // module loads.
  getHeaders: () => ({ 'x-api-key': getZELAPIKey(), 'app-id': getAppId(), tokenUser: getUserToken() }),
  read: readEnvelope,
});

/** What visitors photograph or choose as a receipt. */
const fileTypes: Record<string, string> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  heic: 'image/heic',
  heif: 'image/heif',
  webp: 'image/webp',
  gif: 'image/gif',
};

/**
 * Derives name and type from the path alone: "a/b/Receipt.JPG" gives the name "Receipt.JPG" and
 * "image/jpeg". An unlisted extension falls back to the general binary type.
 */
const describeFile = (uri: string) => {
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  const extension = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  return { uri, name, type: fileTypes[extension] ?? 'application/octet-stream' };
};

export interface ScanRequest {
  scanType?: string;
  pictureUri: string;
  email: string;
  name: string;
  phone: string;
  vat: string;
  termsVersion?: string | number;
}

/**
 * Asynchronous because the file has to be read first, and it rejects if that fails. Scan type,
 * centre id and terms version are sent even when missing, as empty strings.
 */
const makeForm = async ({ scanType, pictureUri, email, name, phone, vat, termsVersion }: ScanRequest) => {
  const form = new FormData();
  form.append('scan_type', String(scanType ?? ''));
  form.append('shopping_center_id', String(getZELAPIService()?.shopping_center_id ?? ''));
  form.append('customer_email', email);
  form.append('terms_accepted', 'true');
  form.append('terms_type', String(termsVersion ?? ''));
  form.append('receipt_document', await readFormFile(describeFile(pictureUri)));
  // Empty name, phone and VAT number are left out of the form altogether, unlike the fields above.
  if (name) form.append('customer_name', name);
  if (phone) form.append('customer_phone', phone);
  if (vat) form.append('customer_vat_number', vat);
  return form;
};

const sendForm = call<[form: FormData], { id: string }>({
  endpoint: 'scan',
  method: 'POST',
  body: (form) => form,
  headers: () => ({ 'Content-Type': 'multipart/form-data' }),
});

/** Reads receipts and keeps them, each visitor's by the kind of campaign. */
export const scanReceiptsAPI = {
  scan: async (request: ScanRequest): Promise<APIResponse<{ id: string }>> => {
    try {
      // The inner `await` covers building the form; the one after `return` is needed too, or a
      // rejected `sendForm` would escape the `catch`.
      return await sendForm(await makeForm(request));
    } catch {
      // The file is gone or cannot be read.
      return genericAPIErrorResponse();
    }
  },
  fetchInfo: call<[id: string], ScanReceiptDTO>({ endpoint: 'fetch_info', method: 'GET', path: (id) => ({ id }) }),
  /** The e-mail goes into the path as it is given. */
  fetchUserReceipts: call<[encodedEmail: string, scanType?: string], ScanReceiptDTO[]>({
    endpoint: 'fetch_user_receipts',
    method: 'GET',
    // The centre id is looked up when the path is built, not when the module loads.
    path: (email, scanType) => ({ id: getZELAPIService()?.shopping_center_id, email, scanType }),
  }),
  changeStatus: call<[id: string, status: ScanReceiptsStatus, amount?: string, storeName?: string]>({
    endpoint: 'change_status',
    method: 'POST',
    path: (id) => ({ id }),
    body: (_id, status, amount, storeName) => {
      const form = new URLSearchParams({ status });
      // Only undefined leaves a field out; an empty string is still sent. The same holds for the
      // store name.
      if (amount !== undefined) form.append('verification_sugested_amount', amount);
      if (storeName !== undefined) form.append('verification_suggested_merchant_name', storeName);
      return form;
    },
  }),
};
