import type {switchCity as model} from '../zh-CN/switchCity';

export const switchCity: Record<keyof typeof model, string> = {
  'switchCity.title': 'Change city',
  'switchCity.choose': 'Choose city',
  'switchCity.search.placeholder': 'City name, pinyin or initials',
  'switchCity.current.position': 'Current position',
};
