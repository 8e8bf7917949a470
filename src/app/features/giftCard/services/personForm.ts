import { validateEmailField } from '@/features/userAuth/services/formValidators';

/** Who gets the cards, or who pays them. */
export interface PersonForm {
  name: string;
  nif: string;
  email: string;
  street: string;
  city: string;
  zipCode: string;
  phoneNumber: string;
}

/** Fields that can be wrong; all others only have to be filled in. */
export type PersonErrors = Partial<Record<'nif' | 'email' | 'zipCode', boolean>>;

export const emptyPerson: PersonForm = {
  name: '',
  nif: '',
  email: '',
  street: '',
  city: '',
  zipCode: '',
  phoneNumber: '',
};

const ZIP_CODE_LENGTH = 8;

/** "1234567" as "1234-567". */
export const shapeZipCode = (typed: string): string => {
  const digits = typed.replace(/\D/g, '');
  return digits.length > 4 ? `${digits.slice(0, 4)}-${digits.slice(4)}` : digits;
};

export const isPersonFilled = (person: PersonForm): boolean => Object.values(person).every((text) => text !== '');

export const findPersonErrors = ({ email, zipCode }: PersonForm): PersonErrors => ({
  email: !validateEmailField(email),
  zipCode: zipCode.length !== ZIP_CODE_LENGTH,
});
