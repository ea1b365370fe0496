import { toWebAddress } from './webAddress'

test.each([
  ['https://kova.example/faq', true],
  ['HTTP://kova.example', true],
  // Of the app's own server, in browsers.
  ['/files/terms.html', true],
  ['javascript:alert(1)', false],
  [' java\nscript:alert(1)//https://kova.example', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['file:///data/data/kova', false],
  ['', false],
])('%j is opened: %s', (link, isOpened) => {
  expect(toWebAddress(link)).toBe(isOpened ? link : 'about:blank')
})
