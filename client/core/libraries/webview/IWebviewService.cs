namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>
/// Shows web pages. On a desktop they open in the browser, and count as loaded and closed before the call returns.
/// </summary>
public interface IWebviewService
{
    IWebviewGameCallbacks? WebviewGameCallbacks { set; }

    /// <summary>Counts only before the first page.</summary>
    void SetRegexToIgnoreErrors(string pattern);

    /// <summary>Counts only before the first page.</summary>
    void SetKeysToCloseWebView(IReadOnlyList<string> keys);

    /// <param name="panel">The part of the UI that the page covers.</param>
    void OpenWebview(string url, Node panel, bool visible);

    void OpenWebviewWithCloseButton(
        string url, Rect webviewRect, Rect buttonRect,
        string buttonText, Color buttonBgColor, Color buttonTextColor, bool visible);

    void CloseWebview();

    bool IsVisible();
}
