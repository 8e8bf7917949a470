/** On phones the font files are part of the native build. */
export {};
