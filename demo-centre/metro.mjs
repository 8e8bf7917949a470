import http from 'node:http';

const target = (metro, request) => ({
  host: metro.hostname,
  port: metro.port || 80,
  method: request.method,
  path: request.url,
  headers: request.headers,
});

/** Hands a request to the Metro server and its answer back, piece by piece as it arrives. */
export const passToMetro = (metro, request, response) => {
  const onward = http.request(target(metro, request), (answer) => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  onward.on('error', () => {
    if (!response.headersSent) response.writeHead(502, { 'content-type': 'text/plain; charset=utf-8' });
    response.end(`No Metro server answers at ${metro.origin}.`);
  });
  response.on('close', () => onward.destroy());
  request.pipe(onward);
};

/** The same for a web socket, which carries the changes of the code while it is written. */
export const passUpgradeToMetro = (metro, request, socket, head) => {
  const onward = http.request(target(metro, request));
  const close = () => {
    socket.destroy();
    onward.destroy();
  };
  onward.on('error', close);
  onward.on('response', close);
  socket.on('error', close);
  onward.on('upgrade', (answer, metroSocket, metroHead) => {
    const headers = [];
    for (let index = 0; index < answer.rawHeaders.length; index += 2) {
      headers.push(`${answer.rawHeaders[index]}: ${answer.rawHeaders[index + 1]}`);
    }
    socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('\r\n')}\r\n\r\n`);
    if (metroHead.length) socket.write(metroHead);
    if (head.length) metroSocket.write(head);
    metroSocket.on('error', close);
    metroSocket.pipe(socket).pipe(metroSocket);
  });
  onward.end();
};
