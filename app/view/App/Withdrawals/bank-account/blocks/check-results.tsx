import type { ReactNode } from 'react'

import { Icon, type IconName } from '@/components/icons'
import { Box, Text } from '@/components/primitives'

type Account = { accountName: string; bankName: string; accountNumber: string }

export const BankAccountInfo = ({ accountName, bankName, accountNumber }: Account) => (
  <Result icon="bank" title={accountName}>
    {bankName} • {accountNumber}
  </Result>
)

export const WrongBankAccount = () => (
  <Result icon="warning" title="Name doesn’t match">
    The name on your bank account doesn’t match the name on your Kovafund account. Please ensure
    you’re adding an account with the same name.
  </Result>
)

export const EmptyBankState = () => <Result icon="bank">You haven’t added any bank accounts</Result>

type ResultProps = { icon: IconName; title?: string; children: ReactNode }

const Result = ({ icon, title, children }: ResultProps) => (
  <Box alignItems="center" py="xl" px="m">
    <Icon name={icon} size={60} />
    {title && (
      <Text role="heading" variant="header-h2-20-medium" textAlign="center" mt="m">
        {title}
      </Text>
    )}
    <Text color="soft-tect" textAlign="center" mt={title ? 's' : 'm'}>
      {children}
    </Text>
  </Box>
)
