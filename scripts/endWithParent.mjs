// A program that imports this ends soon after the one that has started it, also when nobody tells it to.
import { spawnSync } from 'node:child_process';

const about = ['-o', 'ppid=,comm=', '-p', process.ppid];
const { stdout } = spawnSync('ps', about, { encoding: 'utf8' });
// `npm` starts a script through a shell, which outlives it.
const [, npm] = /(\d+) .*sh$/.exec(stdout?.trim()) ?? [];
const parent = Number(npm ?? process.ppid);

setInterval(() => {
  try {
    process.kill(parent, 0);
  } catch {
    process.exit();
  }
}, 500).unref();
