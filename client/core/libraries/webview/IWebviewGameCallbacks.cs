namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>Tells the game what happens in the web view. Called on the main thread.</summary>
public interface IWebviewGameCallbacks
{
    void OnPageLoadingStarted(string url);

    void OnPageLoadingFinished(string url);

    void OnPageLoadingFailed(string error);

    void OnWebviewClosed();
}
