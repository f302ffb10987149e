import type {joinCode as model} from '../zh-CN/joinCode';

export const joinCode: Record<keyof typeof model, string> = {
  'joinCode.ple_write.Invitation': '초대 코드를 입력하세요',
  'joinCode.ple_.Invitation': '초대 코드 입력',
  'joinCode.ple_.Invitation6': '상위 채널에서 받은 6자리 초대 코드를 입력하세요',
  'joinCode.league.channel': '채널 가입',
  'joinCode.league.i_want': '가입하고 싶습니다',
};
