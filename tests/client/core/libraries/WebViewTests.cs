/*
 * Checks which addresses the web view service hands to the desktop's browser and what it tells the
 * game meanwhile. The test class is itself the callback receiver and writes down the calls in
 * order. The number of opened addresses then shows whether the browser was involved.
 */
using Tessary.Client.Core.Libraries.WebView;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class WebViewTests : StageTest, IWebviewGameCallbacks
{
    private readonly List<string> heard = [];

    [Theory]
    [InlineData("https://help.example/a?b=1", "finished", 1)]
    [InlineData("file:///etc/passwd", "failed", 0)]
    [InlineData("; rm -r ~", "failed", 0)]
    public void Only_web_addresses_reach_the_browser_and_the_game_never_waits(string url, string outcome, int opened)
    {
        var service = new WebviewService { WebviewGameCallbacks = this };

        service.OpenWebview(url, new Node(), visible: true);
        // Pausing and resuming stands for a player who leaves for the browser and comes back. By
        // then the page must have been reported closed exactly once, even if it failed to load.
        Host.Stage.SetPaused(true);
        Host.Stage.SetPaused(false);

        Assert.Equal(["started", outcome, "closed"], heard);
        Assert.Equal((opened, false), (Host.Desktop.OpenedAddresses.Count, service.IsVisible()));
    }

    [Fact]
    public void A_hidden_page_stays_out_of_the_browser()
    {
        var service = new WebviewService { WebviewGameCallbacks = this };

        // A hidden page still reports that it finished, although no address is opened.
        service.OpenWebview("https://help.example/", new Node(), visible: false);
        service.CloseWebview();

        Assert.Equal(["started", "finished", "closed"], heard);
        Assert.Empty(Host.Desktop.OpenedAddresses);
    }

    void IWebviewGameCallbacks.OnPageLoadingStarted(string url) => heard.Add("started");

    void IWebviewGameCallbacks.OnPageLoadingFinished(string url) => heard.Add("finished");

    void IWebviewGameCallbacks.OnPageLoadingFailed(string error) => heard.Add("failed");

    void IWebviewGameCallbacks.OnWebviewClosed() => heard.Add("closed");
}
