/** What the school was told to do with requests to a path. */
export interface Order {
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

export function openOrders() {
  let orders: Order[] = [];
  return {
    /** The newest order for a path counts; one that says nothing takes back the one before. */
    give(order: Order) {
      orders = orders.filter(({ path }) => path !== order.path);
      if (Object.keys(order).length > 1) orders.push(order);
    },
    /** What to do with a request now. */
    next(address: string): Partial<Order> & { reply?: object } {
      const order = orders.find(({ path }) => path === '*' || address.endsWith(path));
      if (!order) return {};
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
      } = order;
      order.times = times - 1;
      if (order.times <= 0) orders = orders.filter((other) => other !== order);
      return { ...order, reply: Object.keys(reply).length > 0 ? reply : undefined };
    },
  };
}
