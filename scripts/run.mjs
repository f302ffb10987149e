// `run.mjs tsx bench/bench.ts`: one of the installed commands, on a fresh clone, too.
import {ensureInstalled, must} from './project.mjs';

const [command, ...args] = process.argv.slice(2);
await ensureInstalled();
await must(command, args);
