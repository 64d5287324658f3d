using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>
/// Shows web pages. On a desktop they open in the browser, and are reported as loaded and closed before the call returns.
/// </summary>
public interface IWebviewService
{
    IWebviewGameCallbacks? WebviewGameCallbacks { set; }

    /// <summary>Has no effect after the first page was opened.</summary>
    void SetRegexToIgnoreErrors(string pattern);

    /// <summary>Has no effect after the first page was opened.</summary>
    void SetKeysToCloseWebView(IReadOnlyList<string> keys);

    /// <param name="panel">The part of the UI that the page covers.</param>
    void OpenWebview(string url, Node panel, bool visible);

    void OpenWebviewWithCloseButton(
        string url, Rect webviewRect, Rect buttonRect,
        string buttonText, Color buttonBgColor, Color buttonTextColor, bool visible);

    void CloseWebview();

    bool IsVisible();
}

public sealed class WebviewService : IWebviewService
{
    private readonly WebviewNativeBridge bridge =
        ListenerNode.Create(ListenerNode.CorePath, "WebView").Add<WebviewNativeBridge>();

    public IWebviewGameCallbacks? WebviewGameCallbacks
    {
        set => bridge.WebviewGameCallbacks = value;
    }

    public void SetRegexToIgnoreErrors(string pattern) => bridge.Options = bridge.Options with { RegexToIgnoreErrors = pattern };

    public void SetKeysToCloseWebView(IReadOnlyList<string> keys) =>
        bridge.Options = bridge.Options with { KeysToCloseWebView = keys };

    public void OpenWebview(string url, Node panel, bool visible) =>
        OpenWebview(url, WebviewHelpers.GetRectTransformRect(panel), visible);

    public void OpenWebview(string url, Rect webviewRect, bool visible) => bridge.OpenPage(new PageVO(url, webviewRect, visible));

    public void OpenWebviewWithCloseButton(
        string url, Rect webviewRect, Rect buttonRect,
        string buttonText, Color buttonBgColor, Color buttonTextColor, bool visible) =>
        bridge.OpenPage(new PageVO(url, webviewRect, visible)
        {
            ButtonRect = buttonRect,
            ButtonText = buttonText,
            ButtonBgColor = buttonBgColor,
            ButtonTextColor = buttonTextColor,
        });

    public void CloseWebview() => bridge.Close();

    public bool IsVisible() => bridge.IsVisible;
}
