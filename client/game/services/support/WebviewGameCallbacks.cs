/*
 * Reacts to the events of the web view for one opened page. It reports progress through the
 * callback and closes the view on a loading error or a logout address.
 */
using Tessary.Client.Core.Libraries.WebView;

namespace Tessary.Client.Game.Services.Support;

/// <summary>Calls <paramref name="done"/> when the page has loaded, has failed to load or was closed.</summary>
internal sealed class WebviewGameCallbacks(IWebviewService service, Action? done) : IWebviewGameCallbacks
{
    public const string LogoutKeyword = "logout";

    public void OnPageLoadingStarted(string url) => CloseOnLogout(url);

    public void OnPageLoadingFinished(string url)
    {
        // For a logout address the callback runs twice, here and in Close, so it must tolerate
        // repeated calls.
        done?.Invoke();
        CloseOnLogout(url);
    }

    public void OnPageLoadingFailed(string error) => Close();

    public void OnWebviewClosed() => done?.Invoke();

    private void CloseOnLogout(string url)
    {
        // Matches anywhere in the address, including the query, and in any case.
        if (!url.Contains(LogoutKeyword, StringComparison.OrdinalIgnoreCase))
            return;
        Close();
        Log.Info($"close on logout: {WebviewUtil.WithoutSecrets(url)}");
    }

    private void Close()
    {
        done?.Invoke();
        service.CloseWebview();
    }
}
