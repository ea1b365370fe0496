import { handleAnalyticsAuthentication, logEvent, setUserProperties } from './index'

const sent = (call: string) =>
  globalThis.deviceLog.filter((entry) => entry.call === call).map(({ args }) => args)

beforeEach(() => {
  globalThis.deviceLog.length = 0
  globalThis.deviceAnswers = {}
})

test('each service gets user properties in its own form', () => {
  setUserProperties({ plan_types: ['stocks plan'], aum: 12, age: undefined, platform: 'mine' })

  expect(sent('setMultiValue')).toEqual([['plan_types', ['stocks plan']]])
  expect(sent('setProfile')).toEqual([[{ aum: 12, platform: 'mine' }]])
  const [[properties] = []] = sent('setUserProperties')
  expect(properties).toMatchObject({
    plan_types: '["stocks plan"]',
    aum: '12',
    platform: '"mobile"',
  })
  expect(properties).not.toHaveProperty('age')
})

test('a broken service reaches neither the caller nor the other services', () => {
  const fail = () => {
    throw new Error('switched off')
  }
  globalThis.deviceAnswers = {
    firebaseEvents: { logEvent: fail, setUserId: () => Promise.reject(new Error('offline')) },
    attribution: { setUserId: fail },
  }

  logEvent('fund_plan', { amount: 5 })
  handleAnalyticsAuthentication('u-1', 'ada@example.com')
  handleAnalyticsAuthentication('', 'ada@example.com')

  expect(sent('recordEvent')).toEqual([['fund_plan', expect.objectContaining({ amount: 5 })]])
  expect(sent('login')).toEqual([[{ Identity: 'u-1', Email: 'ada@example.com' }]])
})
