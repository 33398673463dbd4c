export async function call(method, path, body) {
  const response = await fetch(`/demo/api/${path}`, { method, body: body && JSON.stringify(body) }).catch(
    () => {
      throw new Error('The demo server does not answer.');
    },
  );
  const answer = response.status === 204 ? null : await response.json();
  if (!response.ok) throw new Error(answer.error);
  return answer;
}
