/** Whether more may follow a page of goods or articles. */
export const fullPage = (entries: readonly unknown[] | undefined) => Number(entries?.length) > 9;
