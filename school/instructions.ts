/** What the school was told to do with requests to a path. */
export interface Instruction {
  /** The end of the address, with its `?service=` where it has one; `*` is every path. */
  path: string;
  /** In ms, before anything else. */
  delay?: number;
  /** The connection breaks. */
  drop?: boolean;
  /** It is done, but the answer is lost on its way. */
  unanswered?: boolean;
  /** So long a file is on its way to the client, or what it sends on the way to the school, in ms. */
  takes?: number;
  /** The part of a file after which the connection breaks. */
  breaksAt?: number;
  /** An HTTP status in place of a reply. */
  status?: number;
  /** For so many requests; else until told otherwise. */
  times?: number;
  /** The reply's own fields: `ret`, `msg`, `data`. */
  [field: string]: unknown;
}

export function openInstructions() {
  let instructions: Instruction[] = [];
  return {
    /** The newest instruction for a path counts; one that says nothing takes back the one before. */
    give(instruction: Instruction) {
      instructions = instructions.filter(({ path }) => path !== instruction.path);
      if (Object.keys(instruction).length > 1) instructions.push(instruction);
    },
    /** What to do with a request now. */
    next(address: string): Partial<Instruction> & { reply?: object } {
      const instruction = instructions.find(({ path }) => path === '*' || address.endsWith(path));
      if (!instruction) return {};
      const {
        path,
        delay,
        drop,
        unanswered,
        takes,
        breaksAt,
        status,
        times = Number.POSITIVE_INFINITY,
        ...reply
      } = instruction;
      instruction.times = times - 1;
      if (instruction.times <= 0) instructions = instructions.filter((other) => other !== instruction);
      return { ...instruction, reply: Object.keys(reply).length > 0 ? reply : undefined };
    },
  };
}
