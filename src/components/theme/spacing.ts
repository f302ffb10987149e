export const margins = {
  'margin-xxs': 4,
  'margin-xs': 8,
  'margin-s': 12,
  'margin-m': 16,
  'margin-l': 24,
  'margin-xl': 32,
  'margin-xxl': 40,
};

export const paddings = {
  'padding-xxs': 4,
  'padding-xs': 8,
  'padding-s': 12,
  'padding-m': 16,
  'padding-l': 24,
  'padding-xl': 32,
  'padding-xxl': 40,
};

/** Every distance of the app is one of seven steps. */
export const spacing = {...margins, ...paddings};
