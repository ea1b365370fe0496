import { useCreateIdentityMutation, useVerifyIdManuallyMutation } from '@/api/identity'
import type { PickedImage } from '@/api/types/identity'
import { discardCopies } from '@/components/photos/own-copies'
import { useSheetExit } from '@/components/sheet-exit/useSheetExit'
import { useStayWhile } from '@/components/stay-while/useStayWhile'
import type { IDStackParams, ScreenProps } from '@/navigation/params'
import { logEvent, setUserProperties } from '@/services/analytics'
import { addressed } from '@/services/helpers'
import { useAppSelector } from '@/store/hooks'
import { selectAppUser } from '@/store/user/selectors'

/** The photos wait here until the user has accepted the last one; only then are they sent. */
export function useIDPreview({
  navigation,
  route: { params },
}: ScreenProps<IDStackParams, 'ImagePreview'>) {
  const { preset, identifier, country, identityType, idImage, selfie, manualVerification } = params
  const { firstName } = useAppSelector(selectAppUser)
  const verifyIdentity = useCreateIdentityMutation(identityType)
  const verifyIdentityManually = useVerifyIdManuallyMutation()
  const isSending = verifyIdentity.isPending || verifyIdentityManually.isPending
  const errorSheet = useSheetExit()
  const chooser = useSheetExit()
  const manualParams = {
    preset: 'document',
    identifier,
    country,
    identityType,
    manualVerification: true,
  } as const

  useStayWhile(isSending)

  const logResult = (status: 'success' | 'failed') => {
    logEvent('verify_id', {
      origin_screen_name: 'verification',
      id_type: identityType,
      verification_type: 'KYC',
      verification_status: status,
    })
    logEvent('submit_selfie', { verification_status: status, id_type: identityType })
    logEvent('submit_ID_doc', { ID_type_selected: identityType, status })
  }

  const handleSent = () => {
    discardCopies()
    setUserProperties({ id_upload_type: identityType })
  }

  const send = (face: PickedImage) =>
    verifyIdentity.mutate(
      { identifier, selfie: face, country, idImage },
      {
        onSuccess: () => {
          navigation.reset({
            routes: [
              {
                name: 'MessageScreen',
                params: {
                  preset: 'custom',
                  messageIcon: 'id-icon',
                  title: 'Verification IDs uploaded',
                  subtitle: `${addressed('Well done', firstName)} \n\nWe’re reviewing your ID and we’ll send you an email as soon as we’re done. `,
                  buttonLabel: 'Okay',
                  action: () => navigation.reset({ routes: [{ name: 'IDVerification' }] }),
                },
              },
            ],
          })
          logResult('success')
          handleSent()
        },
        onError: () => {
          errorSheet.open()
          logResult('failed')
        },
      },
    )

  const sendManually = () =>
    verifyIdentityManually.mutate(
      { identityType, idImage, identifier, country },
      {
        onSuccess: () => {
          navigation.reset({ routes: [{ name: 'IDReview' }] })
          logEvent('submit_manual_ID', { status: 'success' })
          handleSent()
        },
        onError: () => {
          errorSheet.open()
          logEvent('submit_manual_ID', { status: 'failed' })
        },
      },
    )

  const handleNextScreen = () => {
    if (manualVerification) sendManually()
    else if (preset === 'selfie' && selfie) send(selfie)
    else navigation.reset({ routes: [{ name: 'SelfieIntro', params }] })
  }

  return {
    image: preset === 'selfie' ? selfie : idImage,
    isSending,
    errorSheet,
    chooser,
    handleNextScreen,
    handleRetry: () => {
      errorSheet.close()
      handleNextScreen()
    },
    handleManualIdUpload: () => {
      logEvent('begin_send_manual_ID')
      errorSheet.exit(chooser.open)
    },
    // Pushed: the selfie's own camera and preview are still open below.
    handleTakePhoto: () => chooser.exit(() => navigation.push('CameraScreen', manualParams)),
    handlePickPhoto: (photo: PickedImage) =>
      chooser.exit(() => navigation.push('ImagePreview', { ...manualParams, idImage: photo })),
  }
}
