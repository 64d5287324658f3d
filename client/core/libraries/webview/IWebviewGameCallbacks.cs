namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>What the game hears from the web view, on the main thread.</summary>
public interface IWebviewGameCallbacks
{
    void OnPageLoadingStarted(string url);

    void OnPageLoadingFinished(string url);

    void OnPageLoadingFailed(string error);

    void OnWebviewClosed();
}
