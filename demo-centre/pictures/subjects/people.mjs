/** Consultants, teachers of workshops, artists. */
export default {
  folder: 'people',
  size: [480, 480],
  scenes: ['portrait'],
  pictures: {
    ana: 'woman-office-worker-medium-dark',
    beatriz: 'woman-teacher-light',
    carla: 'woman-office-worker-dark',
    diogo: 'man-office-worker-medium',
    elisa: 'woman-office-worker-light',
    filipe: 'man-teacher-dark',
    gabriela: 'woman-artist-medium',
    hugo: 'man-artist-light',
    ines: 'woman-teacher-medium-light',
    joao: 'man-office-worker-medium-light',
    katia: 'woman-artist-dark',
    luis: 'man-teacher-medium-light',
    marta: 'woman-office-worker-medium-light',
    nuno: 'man-cook-medium',
    olga: 'woman-cook-light',
    paulo: 'man-artist-medium-dark',
  },
};
