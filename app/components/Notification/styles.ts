import { StyleSheet } from 'react-native'

import { commonStyles } from '@/components/theme'

export const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    top: 10,
    left: 0,
    right: 0,
    justifyContent: 'center',
    marginHorizontal: 17,
    backgroundColor: '#fff',
    borderRadius: 5,
    ...commonStyles.shadow,
  },
})
