import type { FormFile } from './formFile';

/** The browser wants the file itself. Its address has no name, and only the content tells what kind it is. */
export const readFormFile = async ({ uri, name, type }: FormFile): Promise<Blob> => {
  const content = await (await fetch(uri)).blob();
  const kind = content.type || type;
  return new File([content], name.includes('.') ? name : `receipt.${kind.split('/').at(-1)}`, { type: kind });
};
