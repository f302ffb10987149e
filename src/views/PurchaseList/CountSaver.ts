import {type ApiReply, CODE_SUCCESS} from '@/services/request';

type Counted = {id: number; count: number};

/**
 * Saves the counts of lines at the gateway. Each line has one request under way at a time; of quick changes only the
 * last one follows. A count that isn't saved is told, with the one that the gateway still has.
 */
export class CountSaver {
  /** What the buyer wants, and what the gateway has. */
  private readonly wanted = new Map<number, number>();
  private readonly saved = new Map<number, number>();
  private readonly busy = new Set<number>();
  private changed = new Set<number>();

  constructor(
    private readonly send: (line: Counted) => Promise<ApiReply<unknown>>,
    private readonly onRefused: (line: Counted, why?: string) => void,
  ) {}

  /** The gateway is asked for the list: its answer won't know what changes from now on, or is on its way. */
  startReading() {
    this.changed = new Set(this.busy);
  }

  /** Takes the gateway's answer, and gives the counts that are newer. */
  read(lines: Counted[]): Map<number, number> {
    for (const {id, count} of lines) if (!this.changed.has(id)) this.saved.set(id, count);
    return new Map([...this.changed].map(id => [id, this.wanted.get(id)!]));
  }

  async save({id, count}: Counted) {
    this.wanted.set(id, count);
    this.changed.add(id);
    if (this.busy.has(id)) return;
    this.busy.add(id);
    let sent: number;
    let reply: ApiReply<unknown> | null;
    do {
      sent = this.wanted.get(id)!;
      reply = await this.send({id, count: sent}).catch(() => null);
      if (reply?.code === CODE_SUCCESS) this.saved.set(id, sent);
    } while (this.wanted.get(id) !== sent);
    this.busy.delete(id);
    if (reply?.code === CODE_SUCCESS) return;
    const savedCount = this.saved.get(id) ?? sent;
    this.wanted.set(id, savedCount);
    this.onRefused({id, count: savedCount}, reply?.message);
  }
}
