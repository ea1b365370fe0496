import { test } from 'node:test'

import { checkAccessibility } from '../test/checkAccessibility'
import { visitScreens } from '../test/visitScreens'

test('every screen shows something sensible, to everybody', (context) =>
  visitScreens(context, { width: 375, height: 812 }, checkAccessibility))
