import type { Phone } from './phone.ts';

/** What the list shows of an order of 13800000005, by the end of its number. */
export const orderNumber = (order: number) => `订单编号:T10005${order}`;

async function scrollTo({ page }: Phone, text: string) {
  const target = page.getByText(text, { exact: true });
  await page.mouse.move(180, 400);
  for (let turns = 0; turns < 40 && (await target.count()) === 0; turns += 1) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(50);
  }
  await target.scrollIntoViewIfNeeded();
}

/** Taps a button of an order's card. */
export async function pressOrder(phone: Phone, order: number, button: string) {
  await scrollTo(phone, orderNumber(order));
  const texts = phone.page.getByRole('button').filter({ hasText: orderNumber(order) });
  await phone.page.waitForTimeout(350);
  await texts.locator('..').getByText(button, { exact: true }).click();
}
