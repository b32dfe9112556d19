/*
 * Turns a publication's name into a file name, downloads its PDF into a device folder and offers
 * that file for sharing. The path kept in a ref decides whether a press downloads or goes straight
 * to sharing, while the state only reports a running download. Errors from either step end in one
 * handler, which makes the next press start over.
 */
import {useRef, useState} from 'react'
import {isIOS} from '@/config/device'
import {useNavigation} from '@/hooks/useNavigation'
import {useOnePress} from '@/hooks/useOnePress'
import {getLocalizedString} from '@/localization/localization'
import {documentsFolder, downloadsFolder} from '@/platform/files'
import {log} from '@/platform/log'
import {share} from '@/platform/share'
import {showSingleButtonAlert} from '@/utils/alerts'
import {isWebAddress} from '@/utils/callToAction'
import {downloadFile, PDF_EXT} from '@/utils/download'

/** The name comes from the server, so it must not be able to select a folder. */
export const pdfFileName = (publicationName = '') => {
  // '../../keys' becomes '..-..-keys' and then '-..-keys', so neither a slash nor a leading dot is
  // left. A name of only dots and spaces ends up empty and gets the fallback.
  const name = publicationName
    .replace(/[/\\:*?"<>|\p{Cc}]/gu, '-')
    .replace(/^[\s.]+/, '')
    .trim()
  return `${name || 'Weekly Ad'}${PDF_EXT}`
}

const showFailure = () =>
  showSingleButtonAlert(
    getLocalizedString('pdfDownloadError.title'),
    getLocalizedString('pdfDownloadError.message'),
    getLocalizedString('pdfDownloadError.ok'),
  )

/** Opens the share sheet with the publication's PDF, which is downloaded for the first share of a visit. */
export const useSharePdf = (publicationName?: string, publicationUrl?: string) => {
  const navigation = useNavigation()
  const [isDownloading, setIsDownloading] = useState(false)
  const downloadedPath = useRef<string>(undefined)
  const {runOnce} = useOnePress()

  const downloadAndShare = async () => {
    if (!downloadedPath.current) {
      if (!isWebAddress(publicationUrl)) throw new Error('The ad has no web address')
      setIsDownloading(true)
      const fileName = pdfFileName(publicationName)
      const folder = isIOS() ? documentsFolder() : await downloadsFolder(fileName)
      const path = `${folder}/${fileName}`
      await downloadFile(folder, path, publicationUrl)
      // Set only after the download has finished, so a failed one leaves no path behind to share.
      downloadedPath.current = path
      setIsDownloading(false)
    }
    // The user may have left during the download, and then no share sheet opens over the other
    // screen.
    if (navigation.isFocused()) await share({url: `file://${downloadedPath.current}`})
  }

  const sharePdf = () =>
    runOnce(() =>
      downloadAndShare().catch(error => {
        log('The ad could not be shared:', error)
        // A failed share drops the path too, so the next press downloads again.
        downloadedPath.current = undefined
        setIsDownloading(false)
        if (navigation.isFocused()) showFailure()
      }),
    )

  return {sharePdf, isDownloading}
}
