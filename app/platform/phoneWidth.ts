// Phones are as wide as they are.
export {}
