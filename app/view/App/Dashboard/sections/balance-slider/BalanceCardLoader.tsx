import { Bones } from '@/platform/bones'

export const BalanceCardLoader = () => (
  <Bones
    isLoading
    style={{ alignItems: 'center' }}
    layout={[
      { key: 'title', width: 150, height: 15, marginBottom: 20, borderRadius: 18 },
      { key: 'amount', width: 154, height: 36, borderRadius: 18 },
      { key: 'gains', width: 150, height: 21, marginTop: 20, borderRadius: 18 },
    ]}
  />
)
