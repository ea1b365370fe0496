import { test } from 'node:test'

import { visitScreens } from '../test/visitScreens'

test('every screen fits a small phone', (context) =>
  visitScreens(context, { width: 320, height: 568 }, async () => {}))
