import type {joinCode as model} from '../zh-CN/joinCode';

export const joinCode: Record<keyof typeof model, string> = {
  'joinCode.ple_write.Invitation': 'Please enter the invitation code',
  'joinCode.ple_.Invitation': 'Enter invitation code',
  'joinCode.ple_.Invitation6': 'Please enter the 6-character code from the channel above yours',
  'joinCode.league.channel': 'Join a channel',
  'joinCode.league.i_want': 'I want to join',
};
