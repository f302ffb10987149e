import {useState} from 'react';

/** A state that begins with what the owner gives, and takes over whatever else he gives later. */
export function useFollowing<Value>(given: Value) {
  const [own, setOwn] = useState(given);
  const [followed, setFollowed] = useState(given);
  if (given !== followed) {
    setFollowed(given);
    setOwn(given);
  }
  return [own, setOwn] as const;
}
