namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>The options of an embedded web view. They are set before the first page opens.</summary>
/// <param name="KeysToCloseWebView">The web view closes when a page's address contains one of these words.</param>
public sealed record WebviewOptions(
    bool IgnoreErrorsAfterClosing = false, IReadOnlyList<string>? KeysToCloseWebView = null, string? RegexToIgnoreErrors = null);

/// <summary>Controls the system's web view, and passes its messages to the game's callbacks.</summary>
public sealed class WebviewNativeBridge : Component
{
    private IWebviewNativeWrapper? wrapper;
    private bool wasVisibleBeforePause;

    public IWebviewGameCallbacks? WebviewGameCallbacks { get; set; }

    public WebviewOptions Options { get; set; } = new();

    public bool IsVisible { get; private set; }

    private IWebviewNativeWrapper Wrapper => wrapper ?? Use(new WebviewNativeWrapperDesktop());

    /// <summary>Replaces the web view of the desktop by another implementation.</summary>
    public void InitWithParameters(IWebviewNativeWrapper nativeWrapper, IWebviewGameCallbacks? callbacks)
    {
        WebviewGameCallbacks = callbacks;
        Use(nativeWrapper);
    }

    public void OpenPage(PageVO page)
    {
        IsVisible = page.Visible;
        Wrapper.OpenPage(page);
    }

    public void SetVisible(bool visible)
    {
        IsVisible = visible;
        Wrapper.SetVisible(visible);
    }

    public void Close()
    {
        IsVisible = false;
        Wrapper.Close();
    }

    public void Webview_Engine_PageLoadingStarted(string url) => WebviewGameCallbacks?.OnPageLoadingStarted(url);

    public void Webview_Engine_PageLoadingFinished(string url) => WebviewGameCallbacks?.OnPageLoadingFinished(url);

    public void Webview_Engine_PageLoadingFailed(string error) => WebviewGameCallbacks?.OnPageLoadingFailed(error);

    public void Webview_Engine_WebViewClosed()
    {
        IsVisible = wasVisibleBeforePause = false;
        WebviewGameCallbacks?.OnWebviewClosed();
    }

    protected override void OnPause(bool paused)
    {
        if (!paused && wasVisibleBeforePause)
            SetVisible(true);
        wasVisibleBeforePause = paused && IsVisible;
    }

    private IWebviewNativeWrapper Use(IWebviewNativeWrapper nativeWrapper)
    {
        wrapper = nativeWrapper;
        wrapper.SetListener(this, Options);
        return wrapper;
    }
}
