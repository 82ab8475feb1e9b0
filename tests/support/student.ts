/** A student signed in at a local school. */
export async function signIn(port: number, userPhone: string) {
  const school = `http://localhost:${port}`;
  const body = new URLSearchParams({ user_name: userPhone, user_pass: 'abc123' });
  const { data } = await (await fetch(`${school}/user/auth/appLogin`, { method: 'POST', body })).json();
  const { tokens, user } = data.tokens;
  return {
    /** What a phone keeps on which the student has used the client before: the sign-in and a major. */
    stored: (localMajorId: number) =>
      Object.entries({ isShowPower: true, localMajor: { localMajorId }, token: data.tokens }).map(([key, value]) => [
        key,
        JSON.stringify({ text: JSON.stringify(value) }),
      ]) as [string, string][],
    /** Asks the question bank for something, or with a whole path the gateway, as another phone of the student would. */
    async ask(path: string, fields: object) {
      const reply = await fetch(`${school}/gateway${path.startsWith('/') ? path : `/testlibv4/app/${path}`}`, {
        method: 'POST',
        headers: { Authorization: tokens.access_token },
        body: new URLSearchParams({ user_id: user.id, ...fields }),
      });
      return (await reply.json()).data;
    },
  };
}
