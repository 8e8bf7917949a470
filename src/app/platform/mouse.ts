/** Whether a row that runs sideways needs a bar to be moved by: a mouse cannot swipe it. */
export const hasMouse = false;
