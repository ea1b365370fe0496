export { useSelectCurrency } from './useSelectCurrency'
export { useSelectNumberMomo } from './useSelectNumberMomo'
export { useSelectWalletType } from './useSelectWalletType'
export { useWithdrawalRoute } from './useWithdrawalRoute'
