namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>The system's side of the web view. It answers through the bridge.</summary>
public interface IWebviewNativeWrapper
{
    /// <summary>Called once, before anything else.</summary>
    void SetListener(WebviewNativeBridge listener, WebviewOptions options);

    void OpenPage(PageVO page);

    void Close();

    void SetVisible(bool visible);
}

/// <summary>
/// Hands pages to the user's browser, web addresses only. The game hears no more of a page there, so it is reported as loaded and
/// closed at once and nothing keeps waiting for it. A hidden page is handed over when it is made visible.
/// </summary>
public sealed class WebviewNativeWrapperDesktop : IWebviewNativeWrapper
{
    private WebviewNativeBridge bridge = null!;
    private PageVO? hiddenPage;

    public void SetListener(WebviewNativeBridge listener, WebviewOptions options) => bridge = listener;

    public void OpenPage(PageVO page)
    {
        hiddenPage = page.Visible ? null : page;
        bridge.Webview_Engine_PageLoadingStarted(page.Url);
        if (!page.Visible || bridge.Stage.Get<HostDevice>().OpenAddress(page.Url))
            bridge.Webview_Engine_PageLoadingFinished(page.Url);
        else
            bridge.Webview_Engine_PageLoadingFailed("The page could not be opened in the browser.");
        if (page.Visible)
            bridge.Webview_Engine_WebViewClosed();
    }

    public void SetVisible(bool visible)
    {
        if (visible && hiddenPage is { } page)
            OpenPage(page with { Visible = true });
    }

    public void Close()
    {
        if (hiddenPage is null)
            return;
        hiddenPage = null;
        bridge.Webview_Engine_WebViewClosed();
    }
}
