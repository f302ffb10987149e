import {useEventListener} from 'expo';
import {useVideoPlayer, VideoView} from 'expo-video';
import {netAddress} from '@/platform/netAddress';

type Props = {source: string; width: number; height: number};

/** A film from the net. It waits for the buyer to start it. */
export function VideoPlayer({source, width, height}: Props) {
  const player = useVideoPlayer(netAddress(source));
  useEventListener(player, 'statusChange', ({error}) => {
    if (error) console.warn(error.message);
  });
  return <VideoView nativeControls player={player} contentFit="contain" style={{width, height}} />;
}
