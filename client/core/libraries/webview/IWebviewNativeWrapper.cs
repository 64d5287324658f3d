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
