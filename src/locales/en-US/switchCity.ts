import type {switchCity as model} from '../zh-CN/switchCity';

export const switchCity: Record<keyof typeof model, string> = {
  'switchCity.title': 'Switch City',
  'switchCity.choose': 'Choose city',
  'switchCity.search.placeholder': 'Please enter the city name, pinyin or initials to search',
  'switchCity.current.position': 'Current position',
};
