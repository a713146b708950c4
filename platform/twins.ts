/**
 * Checked by the compiler alone: each file for browsers offers what the phone's file offers. Name every new pair here.
 * A web file without the phone's export, or with another shape of it, is a type error.
 */
type Twin<Phone, Web extends Phone> = Web;

export type Twins = [
  Twin<typeof import('./DateField'), typeof import('./DateField.web')>,
  Twin<typeof import('./Gradient'), typeof import('./Gradient.web')>,
  Twin<typeof import('./KeyboardScroll'), typeof import('./KeyboardScroll.web')>,
  Twin<typeof import('./RefreshControl'), typeof import('./RefreshControl.web')>,
  Twin<typeof import('./TapGuard'), typeof import('./TapGuard.web')>,
  Twin<typeof import('./VideoCamera'), typeof import('./VideoCamera.web')>,
  Twin<typeof import('./WebPage'), typeof import('./WebPage.web')>,
  Twin<typeof import('./YouTube'), typeof import('./YouTube.web')>,
  Twin<typeof import('./alert'), typeof import('./alert.web')>,
  Twin<typeof import('./analytics'), typeof import('./analytics.web')>,
  Twin<typeof import('./backButton'), typeof import('./backButton.web')>,
  Twin<typeof import('./cookies'), typeof import('./cookies.web')>,
  Twin<typeof import('./device'), typeof import('./device.web')>,
  Twin<typeof import('./files'), typeof import('./files.web')>,
  Twin<typeof import('./focus'), typeof import('./focus.web')>,
  Twin<typeof import('./formFile'), typeof import('./formFile.web')>,
  Twin<typeof import('./fonts'), typeof import('./fonts.web')>,
  Twin<typeof import('./push'), typeof import('./push.web')>,
  Twin<typeof import('./qrReader'), typeof import('./qrReader.web')>,
  Twin<typeof import('./share'), typeof import('./share.web')>,
  Twin<typeof import('./storage'), typeof import('./storage.web')>,
];
