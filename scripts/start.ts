import http from 'node:http';
import net from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { type StudioOptions, startStudio } from '../studio/server.ts';
import { SAMPLE_MEMBER } from '../studio/studio.ts';
import { expo, STUDIO_SETTINGS } from './expo.ts';

const freePort = () =>
  new Promise<number>(done => {
    const probe = net.createServer().listen(0, '127.0.0.1', () => {
      const address = probe.address();
      probe.close(() => done(typeof address === 'object' && address ? address.port : 0));
    });
  });

// The app and the studio share one address: what is not the studio's own is passed on to the bundler.
const bundler = await freePort();
const options: StudioOptions = {
  fallback(request, response) {
    const { method, url, headers } = request;
    const onward = http.request({ host: '127.0.0.1', port: bundler, method, path: url, headers }, reply => {
      response.writeHead(reply.statusCode ?? 502, reply.headers);
      reply.pipe(response);
    });
    onward.on('error', () => response.writeHead(503).end('The app is not running.'));
    request.pipe(onward);
  },
  onUpgrade(request, socket, head) {
    const onward = net.connect(bundler, '127.0.0.1', () => {
      const { rawHeaders } = request;
      const lines = rawHeaders.flatMap((name, i) => (i % 2 ? [] : [`${name}: ${rawHeaders[i + 1]}`]));
      onward.write(`${request.method} ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
      onward.write(head);
      onward.pipe(socket).pipe(onward);
    });
    onward.on('error', () => socket.destroy());
    socket.on('error', () => onward.destroy());
  },
};
// Any free port will do where the usual one is taken.
const studio = await startStudio({ ...options, port: Number(process.env.PORT ?? 8080) }).catch(() =>
  startStudio(options),
);

const child = expo(['start', '--web', '--port', String(bundler)], {
  CI: '',
  BROWSER: 'none',
  ...STUDIO_SETTINGS,
});
child.once('exit', code => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, () => child.kill(signal));

// The bundler prints its own address, which has no studio behind it: the app's comes last.
const isReady = () =>
  fetch(`http://127.0.0.1:${bundler}/status`).then(
    reply => reply.ok,
    () => false,
  );
while (!(await isReady())) await setTimeout(200);

console.log(`\nOrvelle runs at ${studio.url}`);
console.log(`Sample sign-in: phone ${SAMPLE_MEMBER.phone}, password ${SAMPLE_MEMBER.password}\n`);
