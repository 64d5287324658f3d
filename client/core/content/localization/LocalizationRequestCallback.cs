using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Content.Localization;

/// <summary>
/// Receives a downloaded manifest or bundle. Failures are only logged, because the game can keep using the texts it has.
/// </summary>
internal sealed class LocalizationRequestCallback(Action<byte[]> onSuccess, Action? onError = null)
    : BaseRequestCallback, IByteArrayResultCallback
{
    public void DataDownloaded(byte[] data) => onSuccess(data);

    public override void OnRetry(int tryNumber, IError cause) =>
        TagLog.Log<Tags.Assets.Localization>(
            $"Download retry {tryNumber} with localization download error: {cause.GetLogMessage()}");

    public override void OnError(IError error)
    {
        TagLog.Log<Tags.Assets.Localization>("Error while downloading for localization: " + error.GetLogMessage());
        onError?.Invoke();
    }
}
