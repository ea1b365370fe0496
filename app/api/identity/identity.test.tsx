import { act } from '@testing-library/react-native'
import { Platform } from 'react-native'

import { runHooks } from '@/../test/renderScreen'
import { useUser } from '@/api/queries/user'

import {
  createFileForm,
  getFilePath,
  useCreateBVNIdentity,
  useGetIdentityTypes,
  useReverifyIdentityCheck,
  useVerifyIdManuallyMutation,
} from '.'

const photo = { uri: 'data:image/png;base64,iVBORw0KGgo=' }

test('the server gets the parts in its order, and the profile is new before the screen goes on', async () => {
  const append = jest.spyOn(FormData.prototype, 'append')
  const { hooks, store } = await runHooks(
    () => ({
      ...useUser(),
      check: useReverifyIdentityCheck('bvn'),
      bvn: useCreateBVNIdentity(),
      manual: useVerifyIdManuallyMutation(),
    }),
    2,
  )
  const sentParts = () => append.mock.calls.splice(0).map(([name]) => name)

  const bvn = { country: 'ng', selfie: photo }
  await act(() =>
    hooks.current.bvn.mutateAsync({ ...bvn, identifier: '00000000000' }).catch(() => undefined),
  )
  expect(sentParts()).toEqual(['identity_type', 'identifier', 'selfie', 'country'])
  expect(store.getState().notification).toMatchObject({
    title: 'BVN Verification Failed',
    message: 'This BVN is not valid',
  })

  await act(() => hooks.current.bvn.mutateAsync({ ...bvn, identifier: '12345678901' }))
  expect(hooks.current.user?.bvnVerified).toBe(true)
  // Else whoever asks for a card next would have to prove it again.
  expect(hooks.current.check.data?.shouldReverify).toBe(false)
  sentParts()

  const passport = { identityType: 'passport', identifier: 'A1234', country: 'ng' }
  await act(() => hooks.current.manual.mutateAsync({ ...passport, idImage: photo }))
  expect(sentParts()).toEqual(['identity_type', 'id_image', 'identifier', 'country'])
  expect(hooks.current.user?.verification.proofOfIdStatus).toBe('pending approval')
})

test('each country lists its own documents', async () => {
  const { hooks } = await runHooks(useGetIdentityTypes)
  await act(() => hooks.current.refetch())
  const { identityTypes, identityTypesByCountry, identityTypesByCountryMap } = hooks.current
  expect(identityTypesByCountryMap[0]).toEqual({ country: 'Nigeria', countryCode: 'ng' })
  expect(identityTypesByCountry.ng).toEqual(
    identityTypes.filter(({ countryCode }) => countryCode === 'ng'),
  )
})

test.each([
  ['android', 'file:///data/a.jpg', 'file://///data/a.jpg'],
  ['android', 'file:/data/a.jpg', 'file:///data/a.jpg'],
  ['android', '/data/a.jpg', 'file:////data/a.jpg'],
  // What other apps share has no path.
  ['android', 'content://downloads/7', 'content://downloads/7'],
  ['ios', 'file:///var/a.jpg', '/var/a.jpg'],
  ['ios', '/var/a.jpg', '/var/a.jpg'],
] as const)('on %s, %s goes into a form as %s', (system, path, expected) => {
  jest.replaceProperty(Platform, 'OS', system)
  expect(getFilePath(path)).toBe(expected)
  expect(createFileForm(path).type).toBe(path.endsWith('.jpg') ? 'image/jpeg' : undefined)
})
