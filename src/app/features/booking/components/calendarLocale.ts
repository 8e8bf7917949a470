import XDate from 'xdate';

/** The calendar's own words, whatever the language of the dates elsewhere. */
export const calendarWords = {
  monthNames: [
    'Janeiro',
    'Fevereiro',
    'Março',
    'Abril',
    'Maio',
    'Junho',
    'Julho',
    'Agosto',
    'Setembro',
    'Outubro',
    'Novembro',
    'Dezembro',
  ],
  dayNames: ['Domingo', 'Segunda', 'Terça', 'Quarta', 'Quinta', 'Sexta', 'Sábado'],
  dayNamesShort: ['Dom', 'Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sab'],
};

/** Screen readers hear the month's name from the calendar itself. */
export const setCalendarWords = () => {
  XDate.locales.pt = calendarWords;
  XDate.defaultLocale = 'pt';
};
