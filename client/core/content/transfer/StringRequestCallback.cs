using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Content.Transfer;

/// <summary>For a text that is asked for until it comes: there is no final error to hear of.</summary>
/// <param name="onRetry">Gets the number of the try that failed, the cause and the name.</param>
public sealed class StringRequestCallback(Action<string> onSuccess, Action<int, IError, string> onRetry, string name)
    : BaseRequestCallback, IStringResultCallback
{
    public void DataDownloaded(string text) => onSuccess(text);

    public override void OnRetry(int tryNumber, IError cause) => onRetry(tryNumber, cause, name);
}
