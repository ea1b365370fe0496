import { EnvConfig } from './EnvConfig'

jest.mock('expo-constants', () => ({
  expoConfig: { extra: { PIN_SERVICE: '', WEB_APP_ORIGIN: 'https://kova.example' } },
}))

test('build variables replace the defaults, empty ones do not', () => {
  expect(EnvConfig).toMatchObject({
    PIN_SERVICE: 'kovafund-pin-service',
    WEB_APP_ORIGIN: 'https://kova.example',
    MOMO_SUCCESS_URL: 'https://kova.example/confirm-transaction/:id',
  })
})
