export {RecordLine} from './RecordLine';
export {StepTrack} from './StepTrack';
