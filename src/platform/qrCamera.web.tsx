import readPixels from 'jsqr';
import {useEffect, useRef} from 'react';
import type {QrCameraProps} from './types';

const LOOK = 250;
/** Larger pictures take longer and are read no better. */
const LONGEST_SIDE = 1000;

const openCamera = () => navigator.mediaDevices.getUserMedia({video: {facingMode: 'environment'}});

const close = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

export async function askCamera(): Promise<boolean> {
  try {
    close(await openCamera());
    return true;
  } catch {
    return false;
  }
}

export async function hasCamera(): Promise<boolean> {
  return (await navigator.permissions.query({name: 'camera'})).state === 'granted';
}

function read(picture: CanvasImageSource, width: number, height: number): string | undefined {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const context = canvas.getContext('2d', {willReadFrequently: true});
  if (!context || !canvas.width || !canvas.height) return undefined;
  // A code on a transparent ground would be black on black.
  context.fillStyle = '#FFF';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const {data} = context.getImageData(0, 0, canvas.width, canvas.height);
  return readPixels(data, canvas.width, canvas.height)?.data;
}

/** The QR code in a picture, nothing when there is none. */
export async function readQrCode(uri: string): Promise<string | undefined> {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  return read(picture, picture.naturalWidth, picture.naturalHeight);
}

/** What the camera of the computer, or of a phone's browser, sees. Browsers have no lamp. */
export function QrCamera({onCode}: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef(onCode);
  latest.current = onCode;

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isGone = false;
    openCamera()
      .then(opened => {
        stream = opened;
        if (isGone) close(opened);
        else if (video.current) video.current.srcObject = opened;
      })
      .catch(console.warn);
    const looking = setInterval(() => {
      if (!video.current?.videoWidth) return;
      const code = read(video.current, video.current.videoWidth, video.current.videoHeight);
      if (code) latest.current(code);
    }, LOOK);
    return () => {
      isGone = true;
      clearInterval(looking);
      if (stream) close(stream);
    };
  }, []);

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{position: 'absolute', width: '100%', height: '100%', objectFit: 'cover'}}
    />
  );
}
