// Phones have no such keys.
export {}
