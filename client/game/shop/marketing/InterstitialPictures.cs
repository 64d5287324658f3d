/*
 * Loads either the missing pictures of an interstitial's dynamic screen or, without such a screen,
 * its single picture for the device type. Download starts a coroutine that runs Load for each
 * address; Load tries several times and hands the decoded texture to a callback that stores it.
 * End then finishes both paths. Success is judged by whether the textures have been stored, as
 * Load itself returns no result.
 */
using System.Net;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.Web;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>
/// Downloads the pictures of interstitials, one after the other. If a download fails, the interstitial is removed from the model.
/// </summary>
public sealed class InterstitialPictures(ICoroutineService routines, ICrmModelSetter model, INetworkConnection network)
{
    private const int LOAD_IMAGE_MAX_RETRIES = 5;
    private const float LOAD_IMAGE_TIME_OUT = 30;

    /// <param name="onDone">
    /// Called after the download, even if a picture could not be loaded. Not called if these pictures are already being loaded.
    /// </param>
    public void Download(ICrmInterstitial interstitial, Action onDone)
    {
        // The flag is kept on the interstitial and blocks a second routine for it. End clears it,
        // so a later call can try again.
        if (interstitial.IsDownloading)
            return;
        interstitial.IsDownloading = true;
        routines.StartCoroutine(interstitial.DynamicCrmScreen is { } screen ? LoadScreen(screen) : LoadPicture());

        IEnumerator LoadScreen(ICrmScreen screen)
        {
            // Loops over a separate list, so storing a texture, which changes what counts as
            // missing, does not affect the loop.
            foreach (var address in screen.GetImagesToDownload())
                yield return Load(address, texture => screen.SetDownloadedImage(address, texture));

            if (!screen.AreImagesDownloaded())
                ErrorTracking.RecordException(
                    "CrmScreenImageDownloadFailed",
                    $"Could not download some images: {string.Join(",", screen.GetImagesToDownload())}");
            End(screen.AreImagesDownloaded());
        }

        IEnumerator LoadPicture()
        {
            var address = interstitial.GetContentForMobileDeviceType();
            if (string.IsNullOrEmpty(address))
            {
                ErrorTracking.RecordException("CrmUrlInvalid", $"Provided Url was null or empty for '{interstitial}'");
                End(isReady: false);
                yield break;
            }

            yield return Load(UrlValidator.ValidateUrl(address), interstitial.SetInterstitialImage);
            End(interstitial.DownloadedInterstitalImage is not null);
        }

        void End(bool isReady)
        {
            // The flag and the model are settled before the callback, so onDone already sees the
            // final state.
            interstitial.IsDownloading = false;
            if (!isReady)
                model.RemoveInterstitial(interstitial.TargetId);
            onDone();
        }
    }

    private IEnumerator Load(string address, Action<Texture> onLoaded)
    {
        // Makes up to five attempts, one right after the other. A reply without an error ends the
        // routine, and a 404 ends the loop early, for example after one request instead of five.
        for (var attempt = 0; attempt < LOAD_IMAGE_MAX_RETRIES; attempt++)
        {
            var request = new HttpRequestMessage(HttpMethod.Get, address).SendWithTimeout(LOAD_IMAGE_TIME_OUT);
            yield return request;
            if (request.Error is null)
            {
                var decoding = Texture.DecodeDownloadAsync(request.Body, address);
                while (!decoding.IsCompleted)
                    yield return null;
                ErrorTracking.Log(decoding.Result is null ? "Downloaded texture is null." : "Downloaded texture successfully");
                // A null texture is not requested again. The callback is skipped, so the picture
                // still counts as missing when the caller checks.
                if (decoding.Result is { } texture)
                    onLoaded(texture);
                yield break;
            }

            ErrorTracking.Log(
                $"Could not load texture at uri: {address}. Error: {request.Error} ResponseCode: {request.StatusCode} "
                + $"NetworkConnection: {network.Status}");
            if (request.StatusCode == (int)HttpStatusCode.NotFound)
                break;
        }

        // Reached after a 404 or when the last attempt has failed; a reply without an error has
        // already left the routine above.
        ErrorTracking.RecordException("CrmTextureLoadFailed", $"Could not load texture at uri: {address}.");
    }
}
