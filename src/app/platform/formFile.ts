export interface FormFile {
  uri: string;
  name: string;
  type: string;
}

/** What a form takes for a file: the phone reads it from its address while it sends the form. */
export const readFormFile = async (file: FormFile): Promise<Blob> => file as unknown as Blob;
