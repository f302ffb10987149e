// `build.mjs web` or `build.mjs android`: the bundle in dist/<platform>.
import {ensureInstalled, must} from './project.mjs';

const [platform, folder = `dist/${platform}`] = process.argv.slice(2);

await ensureInstalled();
await must('expo', ['export', '--platform', platform, '--output-dir', folder]);
