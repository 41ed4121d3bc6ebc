import { joinUrl, safeUrl } from './url';

test('exactly one slash separates the base address from the path', () => {
  for (const base of ['https://a.test/api', 'https://a.test/api/']) {
    for (const path of ['login/x', '/login/x', '//login/x']) {
      expect(joinUrl(base, path)).toBe('https://a.test/api/login/x');
    }
  }
});

test.each([
  ['https://a.test/x?y=1#z', true],
  ['http://localhost:8080/', true],
  ['http://127.0.0.1/', true],
  ['http://service.test/pay', true],
  ['http://service.test.a.test/', false],
  ['http://a.test/', false],
  ['http://localhost.a.test/', false],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)', false],
  ['data:text/html,x', false],
  ['/registration', false],
  ['', false],
])('%j is safe to open: %s', (address, isSafe) => {
  expect(safeUrl(address)).toBe(isSafe ? address : undefined);
});
