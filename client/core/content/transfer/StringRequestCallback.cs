using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Content.Transfer;

/// <summary>
/// Receives a downloaded text. There is no callback for errors, because the download is repeated until it succeeds.
/// </summary>
/// <param name="onRetry">
/// Called after a failed attempt, with the number of the attempt, the cause and <paramref name="name"/>.
/// </param>
public sealed class StringRequestCallback(Action<string> onSuccess, Action<int, IError, string> onRetry, string name)
    : BaseRequestCallback, IStringResultCallback
{
    public void DataDownloaded(string text) => onSuccess(text);

    public override void OnRetry(int tryNumber, IError cause) => onRetry(tryNumber, cause, name);
}
