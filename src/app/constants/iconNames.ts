import { Images } from '@/constants/Images';

const names = new Map<unknown, string>([
  [Images.icArrowBack, 'Voltar'],
  [Images.icBackBlack, 'Voltar'],
  [Images.icMapBack, 'Voltar'],
  [Images.icClose, 'Fechar'],
  [Images.icErrorCircle, 'Limpar'],
  [Images.icFilter, 'Filtrar'],
  [Images.icSearch, 'Procurar'],
  [Images.icMapSearch, 'Procurar'],
  [Images.icShare, 'Partilhar'],
  [Images.icTrash, 'Eliminar'],
  [Images.icEdit, 'Editar'],
  [Images.icEditOutline, 'Editar'],
  [Images.icInfo, 'Informações'],
  [Images.icDirections, 'Ver no mapa'],
]);

/** What a screen reader says for a button that shows nothing but this icon. */
export const getIconName = (icon: unknown): string | undefined => names.get(icon);
