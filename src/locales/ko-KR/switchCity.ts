import type {switchCity as model} from '../zh-CN/switchCity';

export const switchCity: Record<keyof typeof model, string> = {
  'switchCity.title': '스위치 시티',
  'switchCity.choose': '도시 선택',
  'switchCity.search.placeholder': '검색할 도시 이름, 병음 또는 이니셜을 입력하세요',
  'switchCity.current.position': '현재 위치',
};
