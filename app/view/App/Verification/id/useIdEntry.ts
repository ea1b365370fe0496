import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useState } from 'react'
import { Keyboard } from 'react-native'

import type { IdentityTypeOption, PickedImage } from '@/api/types/identity'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import type { IDStackParams } from '@/navigation/params'
import { logEvent } from '@/services/analytics'

/** The number of a document, and after it a photo of the document. */
export function useIdEntry({ code, countryCode }: IdentityTypeOption) {
  const navigation = useNavigation<NativeStackNavigationProp<IDStackParams>>()
  const [identifier, setIdentifier] = useState('')
  const chooser = useSheetExit()
  const idParams = {
    preset: 'document',
    identifier,
    country: countryCode,
    identityType: code,
  } as const

  return {
    identifier,
    setIdentifier,
    handleContinue: () => {
      logEvent('enter_ID_detail', { ID_type_selected: code })
      Keyboard.dismiss()
      chooser.open()
    },
    /** For `UploadModal`. */
    chooserProps: {
      ...chooser.props,
      idType: code,
      handleTakePhoto: () => chooser.exit(() => navigation.navigate('CameraScreen', idParams)),
      handlePickPhoto: (idImage: PickedImage) =>
        chooser.exit(() => navigation.navigate('ImagePreview', { ...idParams, idImage })),
    },
  }
}
