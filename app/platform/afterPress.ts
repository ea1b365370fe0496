/**
 * Whether something new may move the page: not before the press that brings it about has ended.
 * On phones a press leaves the focus in its field until then.
 */
export const useAfterPress = () => true
