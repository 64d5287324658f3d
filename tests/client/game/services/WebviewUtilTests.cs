using Tessary.Client.Core.Libraries.WebView;
using Tessary.Client.Game.Services.Support;

namespace Tessary.Client.Tests.Game;

public sealed class WebviewUtilTests : StageTest
{
    [Theory]
    [InlineData("https://help.example/de", false, "https://help.example/de?inline=1")]
    [InlineData("https://help.example/de?a=1#top", false, "https://help.example/de?a=1&inline=1#top")]
    [InlineData("https://help.example/de", true, "https://help.example/de")]
    public void Only_a_page_for_the_panel_is_asked_for_inline(string url, bool forcesBrowser, string opened)
    {
        new Node().Tag = WebviewUtil.WEBVIEWPANEL_TAG;

        WebviewUtil.OpenUrl(new WebviewUrlParam(url) { ShouldUseInline = true, ShouldForceExternalBrowser = forcesBrowser });

        Assert.Equal(opened, Assert.Single(Host.Desktop.OpenedAddresses));
        Assert.False(WebviewUtil.IsWebviewOpen);
    }

    [Theory]
    [InlineData("https://help.example/faq", true), InlineData("https://help.example/LogOut?token=secret", false)]
    [InlineData(null, false)]
    public void An_embedded_view_ends_the_wait_and_closes_on_a_logout_or_a_failure(string? reached, bool staysOpen)
    {
        var bridge = EmbedTheView();
        var done = false;
        WebviewUtil.OpenUrl(new WebviewUrlParam("https://help.example/")
        {
            ShouldShowCloseButton = true,
            OnWebviewProcessDoneCallback = () => done = true,
        });
        Assert.Equal((true, false), (WebviewUtil.IsWebviewOpen, done));

        if (reached is null)
            bridge.Webview_Engine_PageLoadingFailed("no route");
        else
            bridge.Webview_Engine_PageLoadingFinished(reached);

        Assert.Equal((staysOpen, true), (WebviewUtil.IsWebviewOpen, done));
        Assert.DoesNotContain(Host.Log.Lines, line => line.Contains("secret"));
        WebviewUtil.CloseWebView();
        Assert.False(WebviewUtil.IsWebviewOpen);
    }

    private WebviewNativeBridge EmbedTheView()
    {
        new Node().Tag = WebviewUtil.WEBVIEWPANEL_TAG;
        WebviewUtil.OpenUrl(new WebviewUrlParam("https://first.example/"));
        var bridge = Host.Stage.Scenes.FindAll<WebviewNativeBridge>().Single();
        bridge.InitWithParameters(Actor.Of<IWebviewNativeWrapper>().As<IWebviewNativeWrapper>(), null);
        return bridge;
    }
}
