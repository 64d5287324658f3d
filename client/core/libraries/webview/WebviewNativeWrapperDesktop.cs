namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>The web view of the operating system. It reports to the <see cref="WebviewNativeBridge"/>.</summary>
public interface IWebviewNativeWrapper
{
    /// <summary>Called once, before all other methods.</summary>
    void SetListener(WebviewNativeBridge listener, WebviewOptions options);

    void OpenPage(PageVO page);

    void Close();

    void SetVisible(bool visible);
}

/// <summary>
/// Opens pages in the user's browser. The game cannot follow what happens there, so it is told immediately that the page was
/// loaded and closed. A hidden page opens in the browser when it is made visible.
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
