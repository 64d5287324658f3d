using System.Net;
using Tessary.Client.Core.Frame.Web;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>Downloads the pictures of interstitials, one after the other.</summary>
public sealed class InterstitialPictures(ICoroutineService routines, ICrmModelSetter model)
{
    private const int LOAD_IMAGE_MAX_RETRIES = 5;
    private const float LOAD_IMAGE_TIME_OUT = 30;

    /// <param name="onDone">Called if all of them have arrived.</param>
    public void Download(ICrmInterstitial interstitial, Action onDone)
    {
        if (interstitial.IsDownloading)
            return;
        interstitial.IsDownloading = true;
        routines.StartCoroutine(interstitial.DynamicCrmScreen is { } screen ? LoadScreen(screen) : LoadPicture());

        IEnumerator LoadScreen(ICrmScreen screen)
        {
            foreach (var address in screen.GetImagesToDownload())
                yield return Load(interstitial, address, texture => screen.SetDownloadedImage(address, texture));

            interstitial.IsDownloading = false;
            if (screen.AreImagesDownloaded())
                onDone();
            else
                ErrorTracking.RecordException(
                    "CrmScreenImageDownloadFailed",
                    $"Could not download some images: {string.Join(",", screen.GetImagesToDownload())}");
        }

        IEnumerator LoadPicture()
        {
            var address = interstitial.GetContentForMobileDeviceType();
            if (string.IsNullOrEmpty(address))
            {
                model.RemoveInterstitial(interstitial.TargetId);
                ErrorTracking.RecordException("CrmUrlInvalid", $"Provided Url was null or empty for '{interstitial}'");
                yield break;
            }

            yield return Load(interstitial, UrlValidator.ValidateUrl(address), interstitial.SetInterstitialImage);

            // One that cannot be had stays marked, so that it is not tried for ever.
            if (interstitial.DownloadedInterstitalImage is null)
                yield break;
            interstitial.IsDownloading = false;
            onDone();
        }
    }

    private IEnumerator Load(ICrmInterstitial interstitial, string address, Action<Texture> onLoaded)
    {
        for (var attempt = 0; attempt < LOAD_IMAGE_MAX_RETRIES; attempt++)
        {
            var request = new HttpRequestMessage(HttpMethod.Get, address).SendWithTimeout(LOAD_IMAGE_TIME_OUT);
            yield return request;
            if (request.Error is null)
            {
                var decoding = Texture.DecodeDownloadAsync(request.Body, address);
                while (!decoding.IsCompleted)
                    yield return null;
                if (decoding.Result is { } texture)
                    onLoaded(texture);
                yield break;
            }

            if (request.StatusCode == (int)HttpStatusCode.NotFound)
                model.RemoveInterstitial(interstitial.TargetId);
            ErrorTracking.Log($"Could not load texture at uri: {address}. Error: {request.Error} ResponseCode: {request.StatusCode}");
        }

        ErrorTracking.RecordException("CrmTextureLoadFailed", $"Could not load texture at uri: {address}.");
    }
}
