const mostBytes = 30_000_000;

const readBody = async (incoming) => {
  const pieces = [];
  let length = 0;
  for await (const piece of incoming) {
    length += piece.length;
    if (length > mostBytes) throw new Error('The body is too long.');
    pieces.push(piece);
  }
  return Buffer.concat(pieces);
};

/** The fields of a form in their order; of a file what it is called, what it is and how long. */
const readForm = async (bytes, type) => {
  const form = await new Response(bytes, { headers: { 'content-type': type } }).formData();
  return Object.fromEntries(
    [...form].map(([name, value]) => [
      name,
      typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size },
    ]),
  );
};

const parseBody = (bytes, type) => {
  if (!bytes.length) return undefined;
  if (type.includes('multipart/form-data')) return readForm(bytes, type);
  const text = bytes.toString('utf8');
  if (type.includes('x-www-form-urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  return type.includes('json') || type === '' ? JSON.parse(text) : text;
};

/** A key that comes more than once holds a list. */
const readQuery = (parameters) =>
  Object.fromEntries(
    [...new Set(parameters.keys())].map((name) => {
      const values = parameters.getAll(name);
      return [name, values.length > 1 ? values : values[0]];
    }),
  );

/** What the back ends need to know of a request; `origin` is the address under which the centre was asked. */
export const readRequest = async (incoming) => {
  const host = incoming.headers['x-forwarded-host'] ?? incoming.headers.host ?? 'localhost';
  const origin = `${incoming.headers['x-forwarded-proto'] ?? 'http'}://${host}`;
  try {
    const address = new URL(incoming.url, 'http://localhost');
    const bytes = await readBody(incoming);
    return {
      incoming,
      origin,
      method: incoming.method,
      path: address.pathname,
      segments: address.pathname.split('/').slice(1).map(decodeURIComponent),
      query: readQuery(address.searchParams),
      headers: incoming.headers,
      body: await parseBody(bytes, incoming.headers['content-type'] ?? ''),
    };
  } catch (error) {
    return { error: error.message };
  }
};
