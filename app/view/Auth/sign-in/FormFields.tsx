import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { object, string } from 'yup'

import { SpringBox } from '@/components/animated/SpringBox'
import { Button } from '@/components/buttons/Button'
import { TextLink } from '@/components/buttons/TextLink'
import { FormField } from '@/components/form-field/FormField'
import type { AuthStackParams, ScreenProps } from '@/navigation/params'
import { firebaseAnalytics } from '@/services/analytics'
import { AppConstants, EnvConfig } from '@/services/config'

import type { LoginMethod } from './useSignIn'

const schema = object({
  email: string().trim().required('Please provide an email').email('Please enter a valid email'),
  password: string().required('Please enter your password'),
})

const { TEST_EMAIL, TEST_PASSWORD } = EnvConfig
const defaultValues = AppConstants.IS_TEST_MODE
  ? { email: TEST_EMAIL, password: TEST_PASSWORD }
  : { email: '', password: '' }

type Props = Pick<ScreenProps<AuthStackParams, 'Login'>, 'navigation'> & {
  /** Where another page knows it. */
  email?: string
  isLoading: boolean
  onSubmit: (email: string, password: string, method: LoginMethod) => void
}

export function FormFields({ email, isLoading, navigation, onSubmit }: Props) {
  const { control, getValues, handleSubmit, setFocus, setValue } = useForm({
    defaultValues: { ...defaultValues, ...(email && { email }) },
    resolver: yupResolver(schema),
    mode: 'onTouched',
  })

  const submit = handleSubmit(({ email, password }) => onSubmit(email, password, 'email-password'))

  const handleForgotPassword = () => {
    firebaseAnalytics.logEvent('forgot_password')
    navigation.navigate('ResetPassword', {
      screen: 'ResetPasswordHome',
      params: { email: getValues('email') },
    })
  }

  return (
    <>
      <SpringBox>
        <FormField
          control={control}
          name="email"
          preset="default"
          label="Email Address"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('password')}
          // Autofill likes to add a blank.
          onBlur={() => setValue('email', getValues('email').trim())}
          testID="email"
        />
      </SpringBox>
      <SpringBox delayFactor={3} mt="l">
        <FormField
          control={control}
          name="password"
          preset="password"
          label="Password"
          autoCapitalize="none"
          autoComplete="current-password"
          returnKeyType="done"
        />
      </SpringBox>
      <SpringBox delayFactor={2} mt="xl">
        <Button text="Sign In" isLoading={isLoading} onPress={submit} />
      </SpringBox>
      <SpringBox delayFactor={1} mt={13} alignItems="center">
        <TextLink disabled={isLoading} onPress={handleForgotPassword}>
          I forgot my password
        </TextLink>
      </SpringBox>
    </>
  )
}
