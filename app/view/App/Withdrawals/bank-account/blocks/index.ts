export { BankItem } from './BankItem'
export { BankAccountInfo, EmptyBankState, WrongBankAccount } from './check-results'
export { EmptyAccountState } from './EmptyAccountState'
export { SearchBar } from './SearchBar'
