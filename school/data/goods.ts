/** The memberships of the question bank: those that its upgrade dialogs offer. */
export const memberships: Record<number, { name: string; price: string }> = {
  331: { name: 'SVIP题库', price: '299.00' },
  332: { name: 'SVIP题库', price: '299.00' },
  351: { name: '智能题库', price: '199.00' },
  352: { name: '智能题库', price: '199.00' },
  486: { name: 'VIP题库', price: '99.00' },
  488: { name: 'VIP题库', price: '99.00' },
};
