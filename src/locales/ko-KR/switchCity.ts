import type {switchCity as model} from '../zh-CN/switchCity';

export const switchCity: Record<keyof typeof model, string> = {
  'switchCity.title': '도시 변경',
  'switchCity.choose': '도시 선택',
  'switchCity.search.placeholder': '도시 이름, 병음 또는 첫 글자',
  'switchCity.current.position': '현재 위치',
};
